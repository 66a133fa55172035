import { useLocalize } from '@vd/base/locale/useLocalize';
import {
  promotedListingPreviewDesktop,
  promotedListingPreviewMobile,
} from '@vd/kit/artwork/shellImages';
import { Image } from '@vd/kit/Image';
import { ScrollableTabs } from '@vd/kit/scrollable-tabs/ScrollableTabs';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const pictures = new Map([
  ['desktop', promotedListingPreviewDesktop],
  ['mobile', promotedListingPreviewMobile],
]);

/** Shows where a promoted listing stands on each platform. */
export function PlatformViewTabs() {
  const { formatMessage } = useLocalize();
  const [index, setIndex] = useState(1);
  const routes = useMemo(
    () => [...pictures.keys()].map((key) => ({ key, title: formatMessage({ id: key }) })),
    [formatMessage],
  );
  return (
    <View style={styles.tabs}>
      <ScrollableTabs
        index={index}
        onIndexChanged={setIndex}
        routes={routes}
        isSearchVisible={false}
        renderScene={({ route }) => (
          <Image source={pictures.get(route.key)} contentFit="contain" style={styles.picture} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { height: 280 },
  picture: { flex: 1, margin: 8 },
});
