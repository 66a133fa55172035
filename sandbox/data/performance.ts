import type { Lead } from './leads';
import type { Listing } from './listings';

const dayLength = 24 * 60 * 60_000;

/** As 2030-12-31. */
export const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);

export const daysAgo = (days: number) => dayOf(Date.now() - days * dayLength);

function daysBetween(start: string, end: string) {
  const days: string[] = [];
  for (let time = Date.parse(start); time <= Date.parse(end); time += dayLength) {
    days.push(dayOf(time));
  }
  return days;
}

/** Between 0 and 1, and always the same for the same seed. */
export function chance(seed: number) {
  const value = Math.sin(seed) * 10_000;
  return value - Math.floor(value);
}

/** Paid products that a listing had: which, since how many days ago, for how many days. */
const campaigns = [
  ['zippon', 40, 7],
  ['repost', 28, 1],
  ['featured', 24, 7],
  ['promoted', 16, 5],
  ['repost', 12, 1],
  ['boost', 9, 3],
  ['zipponPro', 5, 7],
] as const;

/** A listing has every second of them. */
export const adProductsOf = ({ id }: Listing) =>
  campaigns
    .filter((_, index) => (index + id) % 2 === 0)
    .map(([product, since, length]) => ({
      product,
      startDate: daysAgo(since),
      endDate: daysAgo(since - length + 1),
    }));

/** What happened to a listing on each day. The leads are those of all agents. */
export function performanceOf(leads: Lead[], listing: Listing, start: string, end: string) {
  const leadDays = leads
    .filter((lead) => lead.listing?.id === listing.id)
    .map(({ interestHistory: [last] }) => last?.contactDate.slice(0, 10));
  const products = adProductsOf(listing);
  const lastDay = listing.status === 'ACT' ? daysAgo(0) : dayOf(listing.postedAt + 30 * dayLength);
  return daysBetween(start, end).map((date) => {
    const isOnline =
      date >= dayOf(listing.postedAt) && date <= lastDay && listing.status !== 'DRAFT';
    const running = products.filter((one) => one.startDate <= date && date <= one.endDate);
    const seed = listing.id + Date.parse(date) / dayLength;
    const impressions = isOnline ? Math.round((60 + 180 * chance(seed)) * (1 + running.length)) : 0;
    const views = Math.round(impressions * (0.08 + 0.08 * chance(seed + 0.5)));
    return {
      date,
      impressions,
      views,
      leads: leadDays.filter((day) => day === date).length,
      products: running.map(({ product }): string => product),
    };
  });
}

export const totalsOf = (days: ReturnType<typeof performanceOf>) => {
  const total = (metric: 'impressions' | 'views' | 'leads') =>
    days.reduce((sum, point) => sum + point[metric], 0);
  return { impressions: total('impressions'), views: total('views'), leads: total('leads') };
};
