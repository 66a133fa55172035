import type { CanvasserFilterValues } from '../store/CanvasserFilterValues';
import { carriedStatus, mopPeriod, ssdPeriod } from '../store/periods';
import type { FilterId } from './filterConfig';

export type FilterValue = string | readonly string[];

const ranges: Partial<Record<FilterId, readonly [from: BoundId, to: BoundId]>> = {
  valuationRange: ['valuationFrom', 'valuationTo'],
  sizeRange: ['sizeSqftFrom', 'sizeSqftTo'],
};
type BoundId = 'valuationFrom' | 'valuationTo' | 'sizeSqftFrom' | 'sizeSqftTo';

/** A range reads "300000-500000", of which either end may be missing. */
export function readFilterValue(values: CanvasserFilterValues, id: FilterId): FilterValue {
  const bounds = ranges[id];
  if (!bounds) return values[id as keyof CanvasserFilterValues];
  const [from, to] = bounds.map((bound) => values[bound]);
  return from || to ? `${from}-${to}` : '';
}

export function changeFilterValue(
  values: CanvasserFilterValues,
  id: FilterId,
  value: FilterValue,
): CanvasserFilterValues {
  if (id === 'property_type') return withPropertyType(values, String(value));
  const bounds = ranges[id];
  if (!bounds) return { ...values, [id]: value };
  const [from = '', to = ''] = String(value).split('-');
  return { ...values, [bounds[0]]: from, [bounds[1]]: to };
}

/** The owner of a flat waits for something else than other owners; the time left stays chosen. */
function withPropertyType(values: CanvasserFilterValues, type: string): CanvasserFilterValues {
  const changed = { ...values, property_type: type };
  const [isFlat, wasFlat] = [type === 'HDB', values.property_type === 'HDB'];
  if (isFlat === wasFlat) return changed;
  return isFlat
    ? {
        ...changed,
        // All flats are leasehold.
        leaseType: '',
        mop_status: carriedStatus(values.ssd_status, ssdPeriod, mopPeriod),
      }
    : { ...changed, ssd_status: carriedStatus(values.mop_status, mopPeriod, ssdPeriod) };
}
