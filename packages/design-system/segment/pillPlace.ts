/** Where the pill lies under one of `count` items of equal width, `space` apart and inside the track. */
export function pillPlace(position: number, count: number, trackWidth: number, space: number) {
  if (position < 0 || trackWidth <= 0) return undefined;
  const width = (trackWidth - 2 * space - (count - 1) * space) / count;
  return { offset: space + position * (width + space), width };
}
