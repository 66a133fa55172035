import type { FeatureFlags } from '../FeatureFlags';
import type { FilterOption } from './ListingFilter';

/**
 * True for the option that the filter page leaves out: agents on the unified products buy boosts in
 * the place of Zippon.
 */
export const getIsZipponFilterVisible = (option: FilterOption, flags: FeatureFlags) =>
  option['filter-code'] === 'isZippon' && Boolean(flags['unified-ad-product-app']);
