import { ErrorView, Header } from '@orl/kit';
import { WebView } from '@orl/kit/web-view';
import { t } from '@orl/shell/texts';
import { Colors } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  navigation: { goBack: () => void };
  route: { params?: { url?: string; listingTitle?: string } };
}

/** A listing as buyers see it. */
export function ListingPreview({ navigation, route }: Props) {
  const { url, listingTitle } = route.params ?? {};
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <Header title={listingTitle} navigation={navigation} />
      {url ? (
        <WebView urlString={url} />
      ) : (
        <ErrorView style={styles.page} actionLabel={t('back')} action={navigation.goBack} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { flex: 1 },
});
