import { useRef } from 'react';
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  View,
} from 'react-native';

interface Props<Item>
  extends Pick<FlatListProps<Item>, 'renderItem' | 'keyExtractor' | 'contentContainerStyle'> {
  items: Item[];
  itemWidth: number;
  separatorSpacing: number;
}

/** A row of cards that comes to rest at one of them. */
export function Paginator<Item>({ items, itemWidth, separatorSpacing, ...list }: Props<Item>) {
  const row = useRef<FlatList<Item>>(null);
  const index = useRef(0);

  function rest({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { x } = nativeEvent.contentOffset;
    index.current = snap(x, { index: index.current, itemWidth, count: items.length });
    row.current?.scrollToIndex({ index: index.current, animated: true });
  }

  return (
    <FlatList
      {...list}
      ref={row}
      horizontal
      data={items}
      showsHorizontalScrollIndicator={false}
      getItemLayout={(_, position) => ({
        length: itemWidth,
        offset: itemWidth * position,
        index: position,
      })}
      ItemSeparatorComponent={() => <View style={{ margin: separatorSpacing }} />}
      onScrollEndDrag={rest}
    />
  );
}

interface Place {
  index: number;
  itemWidth: number;
  count: number;
}

/** The page at which a drag that ends at `x` comes to rest. A fifth of a page is enough to turn it. */
export function snap(x: number, { index, itemWidth, count }: Place) {
  const start = index * itemWidth;
  const isForward = x > start;
  const isFar = isForward ? x > start + itemWidth / 5 : x < start + itemWidth / 5;
  const next = index + (isForward ? 1 : -1);
  return isFar && next >= 0 && next < count ? next : index;
}
