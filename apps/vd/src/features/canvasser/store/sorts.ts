import type { ValueOf } from '@vd/base/constants/ValueOf';

export const SortOption = {
  HighestValuation: 'highest-valuation',
  HighestGains: 'highest-gains',
  NewestEligibleProspects: 'newest-eligible-prospects',
} as const;
export type SortOption = ValueOf<typeof SortOption>;

/** As the service sorts. */
export const sorts = {
  [SortOption.HighestValuation]: { field: 'valuation', direction: 'desc' },
  [SortOption.HighestGains]: { field: 'estimatedGainsPercent', direction: 'desc' },
  [SortOption.NewestEligibleProspects]: { field: 'ssdMopDate', direction: 'asc' },
};
