import { type CanvasserFilterValues, defaultFilters } from './CanvasserFilterValues';
import { mopPeriod, ssdPeriod, yesterday } from './periods';

/** Condominiums whose owners may sell without stamp duty from today on. */
export const initialFilters = (): CanvasserFilterValues => ({
  ...defaultFilters,
  property_type: 'Condo',
  ssd_status: ssdPeriod.none,
  mop_status: mopPeriod.none,
  ssdDateTo: yesterday(),
  mopDateTo: yesterday(),
});
