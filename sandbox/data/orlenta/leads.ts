/*
 * Lists, finds, counts, searches and marks the leads of the signed-in agent. The operations start
 * from that agent's own leads, so those of others stay out of reach. Leads leave in the shape that
 * leadV2 builds, with the listing detail nested in it, while the filter table decides which of
 * them a list holds. Marking a lead as read is the only change made here, and it has to keep the
 * lead counters in step.
 */
import type { Agent } from '../../agents';
import { OperationRefused, type Operations } from '../../graphql';
import type { World } from '../../World';
import { countLead, type Lead, leadRecord, leadsOfAgent } from '../leads';
import { type Listing, listingsOf, titleOf, typeText } from '../listings';
import { mediaOf } from '../media';

type Variables = Partial<Record<string, string>>;

const states: Record<string, { code: number; text: string }> = {
  ACT: { code: 2, text: 'Online' },
  DRAFT: { code: 1, text: 'Draft' },
  EXP: { code: 5, text: 'Expired' },
};
/**
 * Stands in for a listing status that states does not name.
 */
const gone = { code: 4, text: 'Deleted' };

function listingDetail(world: World, listing?: Listing) {
  if (!listing) return null;
  const { id, type, price, bedrooms, bathrooms, area, address, district, region } = listing;
  const amount = { currencyCode: 'MYR', fixed: price };
  // Undefined when the listing has no photo marked as cover; images is then undefined too, not an
  // empty list.
  const [cover] = mediaOf(world).coverOf(id);
  return {
    id,
    agentId: listing.agentId,
    formattedTitle: titleOf(listing),
    status: states[listing.status] ?? gone,
    salePrice: type === 'SALE' ? amount : null,
    rentPrice: type === 'RENT' ? amount : null,
    bedroom: { text: String(bedrooms) },
    bathroom: { text: String(bathrooms) },
    channel: { text: typeText(listing), code: type === 'SALE' ? 1 : 2 },
    propertyType: { text: listing.propertyType },
    images: cover && [{ url: `${world.settings.ORIGINS.media}/files/${cover.id}/V550` }],
    builtUp: {
      measurementUnit: { code: 1 },
      text: `${area.toLocaleString('en')} sqft`,
      value: area,
    },
    location: {
      formattedAddress: address,
      level1: { text: region },
      level2: { text: district },
      postalCode: { text: listing.postalCode },
    },
  };
}

/**
 * The history runs from newest to oldest: its first entry dates the last update, and leadV2 takes
 * its last entry as the day of creation. An empty history gives an empty text here.
 */
const lastInterest = ({ interestHistory: [last] }: Lead) => last?.contactDate ?? '';

const enquirerOf = (lead: Lead) => ({
  name: lead.consumerName,
  email: lead.consumerEmail,
  mobile: lead.consumerMobile,
  whatsappUsername: lead.whatsappUsername,
  mobileHash: lead.consumerMobileHash,
});

/**
 * Read only for leads without a listing, as a lead with one counts as BUY. A reason that is not in
 * this table becomes OTHER.
 */
const intents: Partial<Record<string, string>> = { SELL: 'SALE', BUY: 'BUY' };

/** A lead of the portals as the second brand's service sends it. */
function leadV2(world: World, lead: Lead) {
  const { leadId, listing, interestHistory, quality, reasonForContact } = lead;
  const record = leadRecord(world, lead);
  // Figures for which the lead has no field are derived from its id, so they stay the same from
  // call to call. Id 17 gives 17 % 4 = 1, thus verified, 2 + 17 % 5 = 4 months of searching and 17
  // % 13 = 4 recent contacts.
  const number = Number(leadId);
  // The price in thousands, rounded to the nearest ten: 1,234,000 becomes 1230 and is shown as RM
  // 1180K to RM 1280K. A rent of 2,500 rounds to 0, and priceDesc is then null.
  const price = listing && Math.round(listing.price / 10_000) * 10;
  return {
    id: leadId,
    createdDate: interestHistory.at(-1)?.contactDate,
    updatedDate: lastInterest(lead),
    sources: [...new Set(interestHistory.map(({ contactSource }) => contactSource))],
    type: record.leadType,
    isCrossListingActive: record.isCrossListingActive,
    targetUserLegacyIdOrl: String(lead.agentId),
    isRead: lead.isRead,
    intentType: listing ? 'BUY' : (intents[reasonForContact ?? ''] ?? 'OTHER'),
    marketplace: record.marketplace,
    isVerified: number % 4 === 1,
    enquirer: enquirerOf(lead),
    insights: {
      searchingSince: `${2 + (number % 5)} months`,
      recentAgentContacts: number % 13,
      qualityType: quality,
      leadRole: lead.role,
      histories: interestHistory.map(({ contactDate, contactSource }) => ({
        source: contactSource,
        timestamp: contactDate,
      })),
      preferences: listing && [
        {
          listing: {
            priceDesc: price ? `RM ${price - 50}K to RM ${price + 50}K` : null,
            locationDesc: listing.district,
            propertyTypeDesc: listing.propertyType,
            configurationDesc: listing.bedrooms ? `${listing.bedrooms} bedrooms` : 'Studio',
          },
        },
      ],
    },
    listingDetail: listingDetail(world, listing),
    listingPreviewLink:
      listing && `${world.settings.ORIGINS['orlenta-web']}/listing-preview/${listing.id}`,
  };
}

/** Whether a lead passes the variable of this name. */
const filters: Record<string, (lead: Lead, codes: string[]) => boolean> = {
  // Without a listing the left side is the text "undefined", which equals no id, so leads from the
  // agent's profile drop out.
  listingId: ({ listing }, [id]) => String(listing?.id) === id,
  consumerEmail: ({ consumerEmail }, [email]) => consumerEmail === email,
  consumerMobileHash: ({ consumerMobileHash }, [hash]) => consumerMobileHash === hash,
  whatsappUsername: ({ whatsappUsername }, [name]) => whatsappUsername === name,
  // Looks at the newest contact only; a source from earlier in the history does not count.
  source: ({ interestHistory: [last] }, codes) => codes.includes(last?.contactSource ?? ''),
  leadQuality: ({ quality }, codes) => codes.includes(quality),
  role: ({ role }, codes) => codes.includes(role),
  // A listing that is not ACT, such as a draft or an expired one, gives INACTIVE_LISTING.
  leadType: ({ listing }, codes) =>
    codes.includes(
      listing ? `${listing.status === 'ACT' ? '' : 'IN'}ACTIVE_LISTING` : 'AGENT_PROFILE',
    ),
  // Any non-empty value turns this on; its content is not read.
  unread: ({ isRead }) => !isRead,
};

/**
 * Filters combine with "and", the codes within one with "or": source "A,B" together with a role
 * needs either source and that role. A missing or empty variable lets the lead pass. Variables
 * without an entry in filters, such as page and limit, are not looked at.
 */
const passes = (lead: Lead, variables: Variables) =>
  Object.entries(filters).every(([name, isMeant]) => {
    const value = variables[name];
    return !value || isMeant(lead, value.split(','));
  });

/**
 * Drops items with equal content, which a Set would not do for separate objects. It relies on the
 * items having their keys in the same order, as those of enquirerOf do. The first occurrence sets
 * the position.
 */
const once = <Item>(items: Item[]) => [
  ...new Map(items.map((item) => [JSON.stringify(item), item])).values(),
];

export const leadOperations = (world: World): Operations => {
  const leadsOf = ({ user }: Agent) => leadsOfAgent(world, user.agentId);
  // Searches the agent's own leads only, so the id of someone else's lead is refused with 404 just
  // like an unknown one.
  const find = (agent: Agent, id: unknown) => {
    const lead = leadsOf(agent).find(({ leadId }) => leadId === id);
    if (!lead) throw new OperationRefused(404, ['LEAD_NOT_FOUND']);
    return lead;
  };

  return {
    leadCount: (_, c) => ({
      leadCountV2: { unread: leadsOf(c.var.agent).filter(({ isRead }) => !isRead).length },
    }),

    leadDetail: ({ id }, c) => ({ leadV2: leadV2(world, find(c.var.agent, id)) }),

    /** The token of a page is its number, so that leads move between pages when others come and go. */
    leadList(variables, c) {
      const { limit } = variables as { limit: number };
      const page = Number(variables.page ?? 1);
      const found = leadsOf(c.var.agent).filter((lead) => passes(lead, variables as Variables));
      // Page 2 with a limit of 10 ends at 20 and takes the rows from 10 on. The total counts the
      // leads that passed the filters.
      const end = page * limit;
      return {
        leadListV2: {
          data: found.slice(end - limit, end).map((lead) => leadV2(world, lead)),
          pagination: {
            nextPageToken: end < found.length ? String(page + 1) : null,
            page,
            limit,
            total: found.length,
          },
        },
      };
    },

    readLead({ input }, c) {
      for (const id of (input as { leadList: string[] }).leadList) {
        const lead = find(c.var.agent, id);
        // The counter must be lowered before isRead is set, and only for a lead still unread. So
        // an id that is sent again, or twice in one list, counts once. An unknown id stops the
        // loop with a refusal, and the leads before it stay marked.
        if (!lead.isRead) countLead(world, lead, { unread: -1, total: 0 });
        lead.isRead = true;
      }
      return { readLeadV2: { isLeadListMarked: true } };
    },

    leadSearch({ freeText }, c) {
      const text = String(freeText).trim().toLowerCase();
      // Empty values are skipped first, since String(undefined) would match a search for
      // "undefined". An empty search text matches whatever has at least one value, so the first
      // ten come back. The enquirers are made unique before the cut to ten, and their mobileHash
      // is returned but not searched.
      const holds = (...values: unknown[]) =>
        values.some((value) => value && String(value).toLowerCase().includes(text));
      const leads = leadsOf(c.var.agent);
      const { agentId } = c.var.agent.user;
      return {
        leadSearchV2: {
          enquirers: once(leads.map(enquirerOf))
            .filter(({ mobileHash, ...texts }) => holds(...Object.values(texts)))
            .slice(0, 10),
          listingDetails: listingsOf(world)
            .filter((listing) => listing.agentId === agentId)
            .filter((listing) => holds(titleOf(listing), listing.id, listing.address))
            .slice(0, 10)
            .map((listing) => listingDetail(world, listing)),
        },
      };
    },
  };
};

/** What the stream tells of a lead that has come in. */
export const newLeadsOf = (lead: ReturnType<typeof leadRecord>) => [
  {
    consumerEmail: lead.consumerEmail,
    listingId: lead.listingId,
    latestLeadQuality: lead.quality,
    leadType: lead.leadType,
    role: lead.leadInsights.role,
    leadSourceAction: lead.lastInterestShownVia,
    isRead: lead.isRead,
  },
];
