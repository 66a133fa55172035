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
