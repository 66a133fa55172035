/** Carries a value from one range over to another, three quarters of the new minimum further. */
export function scaleValue(
  value: number,
  min: number,
  max: number,
  newMin: number,
  newMax: number,
) {
  'worklet';
  return ((value - min) * (newMax - newMin)) / (max - min) + 1.75 * newMin;
}
