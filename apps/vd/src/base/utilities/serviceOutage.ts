/** The answers that mean that a service is out of order. */
export const STATUS: readonly number[] = [
  403, 500, 501, 502, 503, 504, 505, 506, 507, 508, 510, 511,
];

/** A request that got no answer at all counts as well, so also every failure while offline. */
export const isServiceOutage = (failure: unknown) => {
  const { response } = Object(failure) as { response?: { status?: number } };
  return response?.status === undefined || STATUS.includes(response.status);
};
