/** Whether an answer that is known already will do, and whether a new one is kept. */
export const policies = {
  'no-cache': { reads: false, keeps: false },
  standby: { reads: true, keeps: true },
  'cache-only': { reads: true, keeps: false },
  'cache-first': { reads: true, keeps: true },
  'network-only': { reads: false, keeps: true },
};
export type FetchPolicy = keyof typeof policies;
