import type { PerformanceStatusCode } from '@vd/base/constants/listingCodes';

/** How a listing does beside comparable ones, in words. */
export const DESCTIPTION_MESSAGE_ID = new Map<string | undefined, string>([
  ['lead', 'listings.leader_performance'],
  ['near-lead', 'listings.almost_leader_performance'],
  ['avg', 'listings.average_performance'],
  ['below-avg', 'listings.below_average_performance'],
] satisfies [PerformanceStatusCode, string][]);
