import { SortOption } from '../store/sorts';

/** The keys of their names, in the order in which they are offered. */
export const sortTexts: Record<SortOption, string> = {
  [SortOption.HighestValuation]: 'canvasser.sort.valuation',
  [SortOption.HighestGains]: 'canvasser.sort.gains',
  [SortOption.NewestEligibleProspects]: 'canvasser.sort.eligible',
};
