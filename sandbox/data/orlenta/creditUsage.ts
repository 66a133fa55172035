/*
 * Makes up 90 credit spendings for the signed-in agent and answers the query that filters and
 * pages them. The rows are built anew for each request from the agent's listings and the shared
 * code tables, then narrowed by the variables and cut to one page. No row is stored, so the dates
 * move along with the clock.
 */
import dayjs from 'dayjs';
import type { Operations } from '../../graphql';
import type { World } from '../../World';
import { listingsOf, titleOf, typeText } from '../listings';
import { references } from './account';

const pageSize = 20;
const { listingActivityGroup: groups, quoteTypes } = references;

/** Credits that the agent spent in the last months, the latest first. */
function usageOf(world: World, agentId: number) {
  const listings = listingsOf(world).filter((listing) => listing.agentId === agentId);
  return Array.from({ length: 90 }, (_, index) => {
    // The index alone picks the values: row 7 gets group 7 % 3 = 1 (Renewal), type 7 % 4 = 3
    // (Totavo credits), cost 1 + 7 % 5 = 3 and a date 119 hours ago. For an agent without listings
    // the remainder is NaN and listing is undefined, but the 90 rows still come.
    const listing = listings[index % listings.length];
    const group = groups[index % groups.length];
    const type = quoteTypes[index % quoteTypes.length];
    return {
      listingId: listing?.id,
      listingPreviewLink: `${world.settings.ORIGINS['orlenta-web']}/listing-preview/${listing?.id}`,
      listingTitle: { en_GB: listing && titleOf(listing) },
      activity: { title: group?.description, description: group?.description, code: group?.code },
      channel: { code: 1, description: listing && typeText(listing) },
      cost: 1 + (index % 5),
      creditType: type,
      date: dayjs()
        .subtract(17 * index, 'hour')
        .toISOString(),
      product: { code: 1, description: 'Standard' },
      productDuration: 30,
    };
  });
}

interface Variables {
  listingId?: string | null;
  dateFrom: string;
  dateTo: string;
  activityGroupCodes: number[];
  creditTypeCode: number;
  page: string;
}

export const creditUsageOperations = (world: World): Operations => ({
  creditUsage(variables, c) {
    const { listingId, dateFrom, dateTo, activityGroupCodes, creditTypeCode, page } =
      variables as unknown as Variables;
    // Dates are compared as text, which matches the order in time only while the bounds are UTC
    // strings in the form of toISOString. Code 0 lets any group or credit type pass, while an
    // empty activityGroupCodes lets none pass.
    const found = usageOf(world, c.var.agent.user.agentId).filter(
      (usage) =>
        (!listingId || String(usage.listingId) === listingId) &&
        usage.date >= dateFrom &&
        usage.date <= dateTo &&
        [0, usage.activity.code].some((code) => activityGroupCodes.includes(Number(code))) &&
        [0, usage.creditType?.code].includes(creditTypeCode),
    );
    // Pages count from 1. With 90 rows found, page 5 ends at 100, so the slice from 80 holds the
    // last 10 and the next token is null.
    const end = Number(page) * pageSize;
    return {
      creditUsage: {
        data: found.slice(end - pageSize, end),
        pagination: {
          total: found.length,
          nextPageToken: end < found.length ? String(Number(page) + 1) : null,
          limit: pageSize,
          page: Number(page),
        },
      },
    };
  },
});
