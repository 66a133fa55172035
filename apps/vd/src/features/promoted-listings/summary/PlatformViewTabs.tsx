import { useLocalize } from '@vd/base/locale/useLocalize';
import { themedStyles } from '@vd/base/theme/themedStyles';
import {
  promotedListingPreviewDesktop,
  promotedListingPreviewMobile,
} from '@vd/kit/artwork/shellImages';
import { Image } from '@vd/kit/Image';
import { ScrollableTabs } from '@vd/kit/scrollable-tabs/ScrollableTabs';
import { useMemo, useState } from 'react';
import { View } from 'react-native';

const pictures = new Map([
  ['desktop', promotedListingPreviewDesktop],
  ['mobile', promotedListingPreviewMobile],
]);

/** Shows where a promoted listing stands on each platform. */
export function PlatformViewTabs() {
  const styles = useStyles();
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

const useStyles = themedStyles(({ card }) => ({
  tabs: { ...card, height: 280, padding: 0, overflow: 'hidden' as const },
  picture: { flex: 1, margin: 8 },
}));
