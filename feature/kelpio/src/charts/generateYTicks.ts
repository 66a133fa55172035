export const CHART_TICK_COUNT = 6;

/** Ticks from 0 to at least the largest value, by a step with one digit that counts. */
export function generateYTicks(values: readonly number[], count = CHART_TICK_COUNT) {
  const top = values.reduce((largest, value) => Math.max(largest, value), 0);
  const raw = top / (count - 1);
  const magnitude = 10 ** Math.floor(Math.log10(raw));
  const step = top === 0 ? 1 : Math.ceil(raw / magnitude) * magnitude;
  return Array.from({ length: count }, (_, index) => index * step);
}
