/**
 * Where a gradient begins and ends that runs at an angle, in degrees, through a point. The point may
 * lie beside the area, and is given in parts of its size.
 */
export function gradientLine(degrees: number, center: { x: number; y: number }) {
  const angle = (degrees * Math.PI) / 180;
  const half = { x: Math.sin(angle) / Math.SQRT2, y: -Math.cos(angle) / Math.SQRT2 };
  return {
    start: { x: center.x - half.x, y: center.y - half.y },
    end: { x: center.x + half.x, y: center.y + half.y },
  };
}
