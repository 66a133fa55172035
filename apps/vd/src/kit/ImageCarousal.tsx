import { useTessel } from '@tessel/theme';
import { Colors } from '@vd/base/theme/Colors';
import { Platform } from '@vd/base/theme/Platform';
import type { ImageProps } from '@vd/kit/Image';
import { Image } from '@vd/kit/Image';
import { PageIndicator } from '@vd/kit/PageIndicator';
import { useState } from 'react';
import { FlatList, StyleSheet, View, type ViewToken } from 'react-native';

export interface ImageCarousalProps {
  media: readonly ImageProps['source'][];
  /** Leaves out the dots. */
  hideMediaControllers?: boolean;
}

const side = 0.9 * Platform.deviceWidth;
const viewabilityConfig = { itemVisiblePercentThreshold: 50 };

/** Pictures to swipe through, with a dot for each. */
export function ImageCarousal({ media, hideMediaControllers = false }: ImageCarousalProps) {
  const { borderRadius, spacing } = useTessel();
  const [current, setCurrent] = useState(0);
  // The list takes no other handler later.
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems: [first] }: { viewableItems: ViewToken[] }) => {
        if (typeof first?.index === 'number') setCurrent(first.index);
      },
  );

  const renderImage = (source: ImageProps['source']) => (
    <View style={[styles.box, { borderRadius: borderRadius('medium') }]}>
      <Image source={source} contentFit="scale-down" style={StyleSheet.absoluteFill} />
    </View>
  );

  return (
    <View style={styles.container}>
      {media.length === 1 && renderImage(media[0])}
      {media.length > 1 && (
        <FlatList
          data={media}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          decelerationRate="fast"
          keyExtractor={(_, index) => `item-${index}`}
          renderItem={({ item }) => renderImage(item)}
          viewabilityConfig={viewabilityConfig}
          onViewableItemsChanged={onViewableItemsChanged}
          style={styles.list}
        />
      )}
      {!hideMediaControllers && (
        <PageIndicator
          pages={media.length}
          progress={current}
          indicatorsContainerStyle={[styles.pill, { marginTop: spacing('x3') }]}
          indicatorOnStyle={[styles.dot, styles.currentDot]}
          indicatorOffStyle={styles.dot}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  box: { width: side, height: side, overflow: 'hidden' },
  list: { width: side, flexGrow: 0 },
  pill: {
    gap: 0,
    alignSelf: 'center',
    padding: 6,
    borderRadius: 999,
    backgroundColor: Colors.whiteSmoke,
  },
  dot: {
    width: 6,
    height: 6,
    marginHorizontal: 3,
    borderRadius: 3,
    backgroundColor: Colors.dustyGray,
  },
  currentDot: { backgroundColor: Colors.black },
});
