import { ChartType, IntentType } from '../store/chartCodes';

/** Whole tens around small values, whole hundreds around others. */
export function calculateYAxisRange(smallest: number, largest: number) {
  if (smallest > largest) throw new Error('minValue cannot be greater than maxValue');
  const step = Math.abs(smallest) < 100 && Math.abs(largest) < 100 ? 10 : 100;
  return [Math.floor(smallest / step) * step, Math.ceil(largest / step) * step] as const;
}

/** From where to where a measure is drawn. */
export function calculateYDomain(
  values: readonly number[],
  measure: ChartType,
  intent: IntentType,
): readonly [number, number] {
  if (values.length === 0) return [0, 0];
  const [smallest, largest] = [Math.min(...values), Math.max(...values)];
  if (measure === ChartType.TransactionCount) return [0, largest + 1];
  if (intent === IntentType.Sale) return calculateYAxisRange(smallest, largest);
  const lowest = smallest % 100 === 0 ? Math.max(0, smallest - 100) : Math.floor(smallest);
  return [lowest, Math.ceil(largest)];
}

/** The five values that are written beside the graph. */
export function ticksOf([lowest, highest]: readonly [number, number], measure: ChartType) {
  const places = [0, 1, 2, 3, 4];
  if (measure === ChartType.TransactionCount) {
    const step = Math.ceil((highest - lowest) / 4);
    return places.map((place) => Math.min(lowest + place * step, highest));
  }
  const unit = highest < 1000 ? 1 : 100;
  const bottom = unit === 1 ? lowest : Math.floor(lowest / unit) * unit;
  const top = unit === 1 ? highest : Math.ceil(highest / unit) * unit;
  return places.map((place) => Math.round(bottom + (place * (top - bottom)) / 4));
}
