import { t } from '@orl/base/texts/t';
import { Pieces } from '@orl/base/theme/Pieces';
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
    <View style={[Pieces.whiteScreen, { paddingBottom: bottom }]}>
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
  page: { flex: 1 },
});
