import {
  AGENT_RATING_REVIEW,
  ANNOUNCEMENT,
  APEXA_AGENT,
  INSIGHTS,
  LEADS,
  LEADS_DETAIL,
  LISTING_PERFORMANCE,
  OUTAGE,
  TRENDWELL_NOTIFICATIONS,
  UNIFIED_LPI,
  WEB,
} from '@vd/base/navigation/routes';

type Read = (value: string) => unknown;

const text: Read = (value) => value;
const page = { headerTitle: text };
const performance = { listingId: Number };

/**
 * What a link may say to each screen that it opens by name, and how that is read. The rest of what screens
 * take comes from the app alone: in a text they would look for filters or functions.
 */
const known: Record<string, Record<string, Read>> = {
  [WEB]: page,
  [ANNOUNCEMENT]: page,
  [OUTAGE]: page,
  [INSIGHTS]: { tab: text },
  [LEADS]: { leadId: text, listingId: text, linkParamsSource: text, watchlistId: text },
  [LEADS_DETAIL]: { leadId: text, linkParamsSource: text },
  [APEXA_AGENT]: { tabKey: text, query: text, objectId: text, slotType: text },
  [AGENT_RATING_REVIEW]: { entrySource: text },
  [TRENDWELL_NOTIFICATIONS]: { watchlistId: text },
  [LISTING_PERFORMANCE]: performance,
  [UNIFIED_LPI]: performance,
};

export function linkParameters(route: string, query: Record<string, unknown>) {
  const name = Object.keys(known).find((it) => it.toUpperCase() === route.toUpperCase());
  return Object.fromEntries(
    Object.entries(known[name ?? ''] ?? {}).flatMap(([key, read]) => {
      const value = query[key];
      return typeof value === 'string' ? [[key, read(value)]] : [];
    }),
  );
}
