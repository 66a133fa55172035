export interface Point {
  x: number;
  y: number;
}

/** Of the line between two neighbours. */
function slopeBetween(one?: Point, other?: Point) {
  'worklet';
  return one && other && (other.y - one.y) / (other.x - one.x);
}

/** Flat at every peak, so that the curve shows no value that is beyond its points. */
function slopeAt(points: readonly Point[], index: number) {
  'worklet';
  const before = slopeBetween(points[index - 1], points[index]);
  const after = slopeBetween(points[index], points[index + 1]);
  if (before === undefined || after === undefined) return before ?? after ?? 0;
  return before * after <= 0 ? 0 : (2 * before * after) / (before + after);
}

export function straightPath(points: readonly Point[]) {
  'worklet';
  return points.map(({ x, y }, index) => `${index ? 'L' : 'M'}${x} ${y}`).join('');
}

/** A curve through all points. */
export function smoothPath(points: readonly Point[]) {
  'worklet';
  return points
    .map((point, index) => {
      const last = points[index - 1];
      if (!last) return `M${point.x} ${point.y}`;
      const third = (point.x - last.x) / 3;
      const leaving = `${last.x + third} ${last.y + third * slopeAt(points, index - 1)}`;
      const arriving = `${point.x - third} ${point.y - third * slopeAt(points, index)}`;
      return `C${leaving} ${arriving} ${point.x} ${point.y}`;
    })
    .join('');
}
