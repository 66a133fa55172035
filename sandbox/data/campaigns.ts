/*
 * Invents the promotion campaigns of a market and works out what they have brought. campaignsOf
 * makes them once per world, while daysOf derives the daily figures from start, duration and
 * budget at each call, so an active campaign gains a day as time passes.
 */
import { shared } from '../World';
import { listingsOf } from './listings';
import { chance } from './performance';

const day = 24 * 60 * 60_000;

/** What a thousand appearances cost in credits, and what a day may. */
export const priorities = {
  low: { price: 3, promo: 0, min: 1, max: 15 },
  medium: { price: 6, promo: 5, min: 2, max: 30 },
  high: { price: 9, promo: 0, min: 3, max: 60 },
  highest: { price: 14, promo: 12, min: 5, max: 120 },
};
export type Priority = keyof typeof priorities;

/**
 * A promo price wins where there is one; 0 falls through to the normal price. So medium costs 5
 * and low 3.
 */
export const cpmOf = (priority: Priority) =>
  priorities[priority].promo || priorities[priority].price;

export interface Campaign {
  id: number;
  listingId: number;
  statusCode: 'active' | 'completed' | 'terminated' | 'stopped';
  terminatedReason?: 'insufficientBalance' | 'listingChanged';
  priority: Priority;
  budget: number;
  duration: number;
  /** In milliseconds. */
  startsAt: number;
  stopsAt?: number;
}

export const endOf = ({ startsAt, duration }: Campaign) => startsAt + duration * day;

/** What each full day so far has brought: most of what the budget allows. */
export function daysOf(campaign: Campaign) {
  const { id, startsAt, priority, budget, stopsAt = Infinity } = campaign;
  const cpm = cpmOf(priority);
  // Whichever comes first of now, the planned end and an early stop. Only full days count: 6.5
  // days give 6 entries, and a start in the future gives none.
  const lastsFor = Math.min(Date.now(), endOf(campaign), stopsAt) - startsAt;
  return Array.from({ length: Math.floor(lastsFor / day) }, (_, index) => {
    // Budget 10 at medium allows 10 / 5 * 1000 = 2000 appearances; a draw of 0.5 gives 85 percent
    // of them, 1700, at a cost of 8.50.
    const appearances = Math.round((0.7 + 0.3 * chance(id * 31 + index)) * (budget / cpm) * 1000);
    return {
      dateTime: new Date(startsAt + index * day).toISOString(),
      appearances,
      clicks: Math.round(appearances * (0.01 + 0.02 * chance(id * 17 + index))),
      cost: ((appearances / 1000) * cpm).toFixed(2),
    };
  });
}

/** Some listings are being promoted, and have been before. */
export const campaignsOf = shared((world): Campaign[] =>
  listingsOf(world)
    .filter(({ status, id }) => status === 'ACT' && id % 10 === 8)
    .flatMap(({ id: listingId }, index) => {
      // Ids leave ten places per listing: the first has 70001 to 70003, the second starts at
      // 70011. The spread comes last so that the given values override the defaults.
      const of = (number: number, startedDaysAgo: number, campaign: Partial<Campaign>) => ({
        id: 70_001 + index * 10 + number,
        listingId,
        priority: 'medium' as const,
        budget: 10,
        duration: 14,
        statusCode: 'completed' as const,
        startsAt: Date.now() - startedDaysAgo * day,
        ...campaign,
      });
      return [
        of(2, 6, { statusCode: 'active' }),
        of(1, 30, {
          priority: 'high',
          budget: 18,
          statusCode: 'terminated',
          terminatedReason: 'insufficientBalance',
          stopsAt: Date.now() - 22 * day,
        }),
        of(0, 60, { priority: 'low', budget: 6, duration: 7 }),
      ];
    }),
);
