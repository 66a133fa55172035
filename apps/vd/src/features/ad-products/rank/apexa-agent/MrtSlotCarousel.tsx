import { MRTStationLogo } from '@vd/artwork/places/MRTStationLogo';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useAdProductStyles } from '../../styles';
import type { MrtSlotItem } from './usePlacements';

interface MrtSlotCarouselProps {
  mrtdata: MrtSlotItem[];
  /** Another station is in view. */
  onIndexChange: (index: number) => void;
}

/** The stations near a listing, one on each page. */
export function MrtSlotCarousel({ mrtdata, onIndexChange }: MrtSlotCarouselProps) {
  const { formatMessage } = useLocalize();
  const { mrtSlotCarousel: styles } = useAdProductStyles();
  const [width, setWidth] = useState(0);
  return (
    <ScrollView
      horizontal
      pagingEnabled
      {...injectViewId('mrt-slots')}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onScroll={({ nativeEvent }) =>
        width > 0 && onIndexChange(Math.round(nativeEvent.contentOffset.x / width))
      }
    >
      {mrtdata.map(({ objectId, transitName, creditToBeCharged: amount }) => (
        <View key={objectId} style={[styles.station, { width }]}>
          <MRTStationLogo />
          <View style={styles.texts}>
            <Text type={Text.types.BodyBold2}>{transitName}</Text>
            <Text type={Text.types.BodyRegular3}>
              {formatMessage(
                { id: localeSingularOrMultiple('apexa_agent.crest_credits', amount) },
                { amount },
              )}
            </Text>
          </View>
        </View>
      ))}
    </ScrollView>
  );
}
