import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { WebView } from '@orl/domain/web-page/WebView';
import { ErrorView } from '@orl/kit/ErrorView';
import { Header } from '@orl/kit/Header';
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
