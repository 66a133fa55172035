import type { DashboardData } from '@vd/state/dashboard/withBanner';

const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

/** What the dashboard says to an agent who has reached the limit of listings; else nothing. */
export function getListingLimit({ widgets }: DashboardData) {
  const { listingLimit } = Object(widgets?.listingCount?.data);
  return listingLimit
    ? { title: textOf(listingLimit.title), message: textOf(listingLimit.message) }
    : null;
}
