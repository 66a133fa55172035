import { Config } from '@core/env';
import { ListingStatusCodes } from '@vd/base/constants/listingCodes';
import { getIsLumenoFilterHidden } from '../ad-products/lumenoSunset';
import type { FeatureFlags } from '../FeatureFlags';
import { filterConfigs } from './filterConfigs';
import { type ListingFilter, MainFilterType, NOTHING_CHOSEN } from './ListingFilter';

export type FiltersVersion = 'v1' | 'v2';

export const getDefaultFilters = (version: FiltersVersion = 'v1'): ListingFilter[] => {
  const config = filterConfigs[Config.COUNTRY]();
  return Array.isArray(config) ? config : config[version]();
};

export const getFiltersVersion = (flags: FeatureFlags): FiltersVersion =>
  getIsLumenoFilterHidden(flags) ? 'v2' : 'v1';

/** Only the switch itself counts here, not any value that reads as on. */
export const getIsSuspendedFilterVisible = (flags: FeatureFlags) =>
  flags['MOVRIN-904-EPIC-ALL-LISTINGS-EXPERIENCE'] === true;

export const addSuspendedFilterOption = (filters: ListingFilter[], flags: FeatureFlags) => {
  if (!getIsSuspendedFilterVisible(flags)) return filters;
  const suspended = {
    code: 'suspended',
    'filter-code': ListingStatusCodes.Suspended,
    label: 'listings.filter_suspended',
  };
  return filters.map((filter) =>
    filter.type === MainFilterType.Radio
      ? { ...filter, options: [...filter.options, suspended] }
      : filter,
  );
};

export const TypeFilterReset = { Default: 'default', ItemChanged: 'item-changed' } as const;

/** A dependent filter starts with nothing chosen, which lets through all that its parent does. */
export const initSubFTypeSelection = () => [NOTHING_CHOSEN];

/** Prepares filters for use: as they were chosen, or each at its default. */
export const initializeFilters = (
  filters: ListingFilter[],
  reset: (typeof TypeFilterReset)[keyof typeof TypeFilterReset],
) =>
  reset === TypeFilterReset.ItemChanged
    ? filters
    : filters.map((filter) => ({
        ...filter,
        selections:
          filter.type === MainFilterType.Sub
            ? initSubFTypeSelection()
            : [filter['default-selection']],
      }));

/** The filters of an agent who has not chosen any. */
export const getFreshFilters = (flags: FeatureFlags) =>
  initializeFilters(
    addSuspendedFilterOption(getDefaultFilters(getFiltersVersion(flags)), flags),
    TypeFilterReset.Default,
  );
