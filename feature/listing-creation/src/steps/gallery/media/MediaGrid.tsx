import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Sortable, { type SortableGridProps } from 'react-native-sortables';
import { isSuspended } from '../../../draft/media/galleryUIAtom';
import type { GalleryItem } from './GalleryItem';
import { heightOf, MediaItem, type MediaItemProps } from './MediaItem';
import { SkeletonLoader } from './SkeletonLoader';

const GAP = 8;

export interface MediaGridProps extends Omit<MediaItemProps, 'item'> {
  data: GalleryItem[];
  /** How many more are on their way. */
  uploading?: number;
  /** Lets the agent put the media into another order. */
  onReorder?: (fromIndex: number, toIndex: number, data: GalleryItem[]) => void;
  /** Moves while a medium is dragged to its edge. */
  scrollRef?: SortableGridProps<GalleryItem>['scrollableRef'];
}

/** The media of a section, in one column or in two. */
export function MediaGrid({ data, uploading = 0, onReorder, scrollRef, ...tile }: MediaGridProps) {
  const columns = tile.showColumns ? 2 : 1;
  const draggedAt = useRef(0);
  const skeletons = Array.from({ length: uploading }, (_, index) => (
    <SkeletonLoader
      // biome-ignore lint/suspicious/noArrayIndexKey: one is like the other
      key={index}
      width="100%"
      height={heightOf(tile.showColumns)}
      testID={`test-${tile.id}-${index}-skeleton-loader`}
    />
  ));

  if (!onReorder || uploading > 0) {
    const tiles = data.map((item) => (
      // Another thumbnail is another picture, also where the old one was kept.
      <MediaItem key={`${item.medium.id}-${item.medium.thumb}`} item={item} {...tile} />
    ));
    return (
      <View style={styles.grid}>
        {[...tiles, ...skeletons].map((cell) => (
          <View key={cell.key} style={{ width: `${100 / columns}%`, padding: GAP / 2 }}>
            {cell}
          </View>
        ))}
      </View>
    );
  }
  return (
    <Sortable.Grid
      // A grid that gets more or fewer media finds its places anew.
      key={data.length}
      data={data}
      columns={columns}
      rowGap={GAP}
      columnGap={GAP}
      customHandle
      scrollableRef={scrollRef}
      keyExtractor={({ medium }) => String(medium.id)}
      renderItem={({ item }) => (
        <Sortable.Handle mode={isSuspended(item.medium) ? 'non-draggable' : 'draggable'}>
          <MediaItem
            {...tile}
            item={{
              ...item,
              // To let go of a medium is no tap on it.
              onClick: () => Date.now() - draggedAt.current > 300 && item.onClick?.(),
            }}
          />
        </Sortable.Handle>
      )}
      onDragStart={() => {
        draggedAt.current = Number.POSITIVE_INFINITY;
      }}
      onDragEnd={({ fromIndex, toIndex, data: reordered }) => {
        draggedAt.current = Date.now();
        if (fromIndex !== toIndex) onReorder(fromIndex, toIndex, reordered);
      }}
    />
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
});
