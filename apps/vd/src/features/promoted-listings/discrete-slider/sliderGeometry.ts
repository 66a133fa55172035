/** The values that lie along a track, and its length in px. */
export interface Track {
  min: number;
  max: number;
  step: number;
  sliderLength: number;
}

/** A value beyond the ends, as a budget that is no longer offered, lies at the nearest. */
export function toPosition(value: number, { min, max, sliderLength }: Track) {
  'worklet';
  if (max <= min) return 0;
  return Math.min(Math.max((value - min) / (max - min), 0), 1) * sliderLength;
}

/** The nearest value in whole steps from `min`; `max` itself lies at the end of the track. */
export function toValue(position: number, { min, max, step, sliderLength }: Track) {
  'worklet';
  if (!sliderLength) return min;
  const steps = Math.round(((position / sliderLength) * (max - min)) / step);
  return Math.min(min + steps * step, max);
}

export const stepsOf = ({ min, max, step }: Track) =>
  Array.from({ length: Math.floor((max - min) / step) + 1 }, (_, index) => min + index * step);

export function getLabelWidth(titleLength: number, withIcon = false) {
  'worklet';
  return withIcon ? 20 + 20 * (Math.floor(titleLength / 5) + 1) : 80;
}

/** Where the bubble over a marker begins. It is wider for a longer text, and leans inwards at the ends. */
export function getLabelLeft(
  position: number,
  sliderWidth: number,
  titleLength: number,
  withIcon = false,
) {
  'worklet';
  if (position <= 0) return position - 15;
  const isAtEnd = Math.round(position) === Math.round(sliderWidth);
  return position - getLabelWidth(titleLength, withIcon) / (isAtEnd ? 1.2 : 2);
}
