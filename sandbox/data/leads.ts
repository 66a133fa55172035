/*
 * Invents the enquiries of a market, keeps them in one list per world and turns them into the
 * records that are sent. leadsOf fills the list on first use; receiveLead and fillLeads append to
 * it later. Both of these must also call countLead, because the unread and total counts live with
 * the managed listings and would drift from the list otherwise. leadRecord runs at sending time,
 * so language, labels and listing details are those of the moment.
 */
import { askedLanguage } from '../askedLanguage';
import { shared, type World } from '../World';
import { type Enquirer, enquirerOf } from './enquirers';
import {
  areaText,
  type Listing,
  listingsOf,
  priceText,
  propertyTypeText,
  titleOf,
  typeText,
} from './listings';
import { findListing, managementOf } from './managedListings';
import { mediaOf } from './media';
import { chance } from './performance';

export interface Label {
  labelId: string;
  name: string;
  type: 'primary' | 'secondary';
  backgroundColor: string;
}

export interface Lead extends Enquirer {
  leadId: string;
  agentId: number;
  /** Absent when the enquiry came through the agent's profile. */
  listing?: Listing;
  reasonForContact: string | null;
  quality: string;
  /** The newest first. */
  interestHistory: { contactDate: string; contactSource: string }[];
  message: string;
  isRead: boolean;
  isContacted: boolean;
  isCoBrokeLead: boolean;
  labelIds: string[];
}

const minute = 60_000;
const day = 24 * 60 * minute;

const qualities = ['HOT', 'WARM', 'COLD', 'NEW', 'OLD', 'COLD', 'WARM'];
const sources = ['WHATSAPP', 'EMAIL', 'CALL', 'PHONE_REVEAL', 'WHATSAPP2', 'SMS'];
const intents = ['SELL', 'BUY', 'RENT', 'SELL', 'LET', 'OTHER'];
/**
 * Only the last contains the word "pets", which preferencesOf looks for to set hasPets.
 */
const messages = [
  'Hi, is this still available? Could I view it this Saturday?',
  'Is the price negotiable? We can move in next month.',
  'Please send me the floor plan and the maintenance fee.',
  'Are pets allowed? We have one small cat.',
];

/**
 * Wraps around, so the index may exceed the list. The list must not be empty: the cast hides the
 * undefined that would result.
 */
const of = <Item>(items: Item[], index: number) => items[index % items.length] as Item;

interface Occasion {
  agentId: number;
  listing?: Listing;
  /** In milliseconds. */
  time: number;
  isRead: boolean;
}

/**
 * The index must be the list's length before the push: it becomes the leadId, 3000001 for index 0,
 * and a repeated index would repeat the id. Enquirers are drawn from a limited range of numbers,
 * so several leads can come from the same person.
 */
const makeLead = (world: World, index: number, occasion: Occasion): Lead => {
  const { listing, time, isRead, agentId } = occasion;
  // One to three contacts, two days apart and newest first: index 5 gives the time itself, two
  // days before and four days before.
  const times = Array.from({ length: 1 + (index % 3) }, (_, earlier) => time - earlier * 2 * day);
  return {
    ...enquirerOf(world, Math.floor(chance(index + 0.7) * 180)),
    leadId: `${3_000_001 + index}`,
    agentId,
    listing,
    reasonForContact: listing ? null : of(intents, index),
    quality: of(qualities, index),
    interestHistory: times.map((contactTime, earlier) => ({
      contactDate: new Date(contactTime).toISOString(),
      contactSource: of(sources, index + earlier),
    })),
    message: of(messages, index),
    isRead,
    isContacted: isRead && index % 3 !== 0,
    isCoBrokeLead: Boolean(listing) && index % 23 === 7,
    labelIds: isRead && index % 5 === 0 ? ['1'] : [],
  };
};

/** The leads of all agents: for each listing as many as My Listings counts, and some of profiles. */
export const leadsOf = shared((world) => {
  const leads: Lead[] = [];
  const add = (occasion: Occasion) => leads.push(makeLead(world, leads.length, occasion));
  for (const listing of listingsOf(world)) {
    // These counts exist before the leads and decide how many are made, so countLead has no place
    // here.
    const { total, unread } = managementOf(world)(listing).leads;
    for (let place = 0; place < total; place += 1) {
      // The age grows with the square of the place: place 5 is 10 days old plus its draw. The low
      // places are the unread ones.
      const time = Date.now() - (place * place * 0.4 + chance(listing.id + place) * 0.9) * day;
      add({ agentId: listing.agentId, listing, time, isRead: place >= unread });
    }
  }
  for (const { user } of world.agents) {
    for (let place = 0; place < 9; place += 1) {
      // Nine per agent, from 0.1 to 13.7 days old, the first three unread.
      const time = Date.now() - (place * 1.7 + 0.1) * day;
      add({ agentId: user.agentId, time, isRead: place > 2 });
    }
  }
  return leads;
});

/**
 * These are ISO strings in UTC, whose text order is their time order, so leadsOfAgent compares
 * them without parsing.
 */
const lastInterest = ({ interestHistory: [last] }: Lead) => last?.contactDate ?? '';

/** The leads of an agent, those who enquired last first. */
export const leadsOfAgent = (world: World, agentId: number) =>
  leadsOf(world)
    .filter((lead) => lead.agentId === agentId)
    .sort((a, b) => lastInterest(b).localeCompare(lastInterest(a)));

/**
 * A function, so that each agent gets label objects of its own and a change for one leaves the
 * others alone.
 */
const startingLabels = (): Label[] => [
  { labelId: '1', name: 'Appointment', type: 'secondary', backgroundColor: 'orange' },
  { labelId: '2', name: 'Ready', type: 'primary', backgroundColor: 'green' },
];

/** The labels of each agent. */
export const labelsOf = shared((world) => {
  const labels = new Map(world.agents.map(({ user }) => [user.agentId, startingLabels()]));
  return (agentId: number) => labels.get(agentId) ?? [];
});

/** Nothing is told of a listing that has been deleted. */
function listingRecord(world: World, listing?: Listing) {
  // leadRecord still sends the listingId of a deleted listing; only the details go.
  if (!listing || listing.status === 'DEL') return undefined;
  const [cover] = mediaOf(world).coverOf(listing.id);
  return {
    statusCode: listing.status,
    typeCode: listing.type,
    typeText: typeText(listing),
    localizedTitle: titleOf(listing),
    price: { pretty: priceText(world, listing) },
    property: { typeText: propertyTypeText(listing) },
    location: { fullAddress: listing.address },
    sizes: {
      bedrooms: { value: listing.bedrooms },
      floorArea: [{ text: areaText(world, listing) }],
    },
    media: {
      cover: cover && { V550: `${world.settings.ORIGINS.media}/files/${cover.id}/V550` },
    },
  };
}

const wishes = {
  en: { lease: '24 months', purchase: 'Within 3 months' },
  th: { lease: '24 เดือน', purchase: 'ภายใน 3 เดือน' },
};

/** What enquirers tell of themselves depends on what they want. */
const preferencesOf = (world: World, lead: Lead) => {
  const { listing, reasonForContact, message } = lead;
  if (reasonForContact === 'SELL' || reasonForContact === 'LET') {
    // These enquirers offer a home instead of seeking one. A listing picked by the lead id lends
    // its address, type and size.
    const home = of(listingsOf(world), Number(lead.leadId));
    const size = areaText(world, home);
    return { address: home.address, propertyType: propertyTypeText(home), propertySize: size };
  }
  // Without a listing the price is 0 and the range is left out. A price of 500000 gives 450000 to
  // 550000.
  const price = listing?.price ?? 0;
  const words = wishes[askedLanguage()];
  return {
    messageFromEnquirer: message,
    isCitizen: Number(lead.leadId) % 2 === 0,
    ...(price > 0 && { minPrice: Math.round(price * 0.9), maxPrice: Math.round(price * 1.1) }),
    ...(listing?.type === 'RENT'
      ? { hasPets: message.includes('pets'), occupantAdults: 2, leaseTerm: words.lease }
      : { purchaseBy: words.purchase, hasPreApprovedLoan: true }),
  };
};

/** A lead as the service sends it. */
export function leadRecord(world: World, lead: Lead) {
  // What is named here is kept out of rest, which is sent as it stands. A new member of Lead
  // therefore goes to the app unless it is named too.
  const { listing, interestHistory, quality, role, labelIds, agentId, message, ...rest } = lead;
  const first = interestHistory.at(-1);
  const last = interestHistory[0];
  // Here ids divisible by 4 have the marketplace ORL and even ids an active cross listing, so an
  // ORL lead has both.
  const isInMalaysia = world.settings.COUNTRY === 'my';
  return {
    ...rest,
    leadType: listing ? 'AGENT_LISTING' : 'AGENT_PROFILE',
    listingId: listing?.id,
    listingDetails: listingRecord(world, listing),
    source: listing ? 'VD_LISTING_DETAILS_PAGE' : 'VD_AGENT_PROFILE',
    createdOn: first?.contactDate,
    updatedOn: last?.contactDate,
    lastInterestShown: last?.contactDate,
    lastInterestShownVia: last?.contactSource,
    enquirerType: Number(lead.leadId) % 4 === 1 ? 'VERIFIED' : role,
    quality,
    marketplace: isInMalaysia && Number(lead.leadId) % 4 === 0 ? 'ORL' : 'VD',
    isCrossListingActive: isInMalaysia && Number(lead.leadId) % 2 === 0,
    labels: labelsOf(world)(agentId).filter(({ labelId }) => labelIds.includes(labelId)),
    leadInsights: {
      leadQuality: quality,
      role,
      interestHistory,
      prefPropType1: listing && propertyTypeText(listing),
      prefDistrictName1: listing?.district,
      prefConfig1: listing && `${listing.bedrooms} Beds - ${listing.bathrooms} Baths`,
      recentAgentContacts: Number(lead.leadId) % 13,
    },
    consumerSharedPreferences: preferencesOf(world, lead),
  };
}

/** Where the stream of an agent's new leads gets them from. */
export const leadTopic = (agentId: number) => `leads of ${agentId}`;

/**
 * Enquirer members given here replace the invented ones; the others stay as makeLead made them.
 */
interface Arrival extends Partial<Enquirer> {
  /** Whose it is, unless the listing tells. The first agent, if nothing does. */
  agentId?: number;
  /** Without it, the enquiry comes through the agent's profile. */
  listingId?: number;
}

/** Lets somebody enquire now. The agent's app hears of it at once. */
export function receiveLead(world: World, { listingId, agentId, ...enquirer }: Arrival = {}) {
  const leads = leadsOf(world);
  const listing = listingId ? findListing(world, listingId) : undefined;
  // The listing's owner comes before a given agentId, so that the lead and its listing belong to
  // the same agent.
  const owner = listing?.agentId ?? agentId ?? world.agents[0]?.user.agentId ?? 0;
  // Pages end at a date: no two leads may share one.
  const taken = leads.slice(-1).map((lead) => Date.parse(lastInterest(lead)));
  // If the last lead has the current millisecond t, this one gets t + 1.
  const time = Math.max(Date.now(), ...taken.map((moment) => moment + 1));
  const occasion = { agentId: owner, listing, time, isRead: false };
  const lead = { ...makeLead(world, leads.length, occasion), ...enquirer };
  leads.push(lead);
  countLead(world, lead, { unread: 1, total: 1 });
  const data = leadRecord(world, lead);
  // Listeners run before emit returns, so the lead must be stored and counted by now. Without a
  // listener the event is not kept.
  world.events.emit(leadTopic(owner), { event: 'NEW_LEAD', data });
  return data;
}

/** Keeps what My Listings counts in step. */
export function countLead(
  world: World,
  { listing }: Lead,
  more: { unread: number; total: number },
) {
  // A lead from a profile has no listing whose counts could change.
  if (!listing) return;
  const { leads } = managementOf(world)(listing);
  leads.unread += more.unread;
  leads.total += more.total;
}

/** Gives the first agent so many leads, the further ones older and read. */
export function fillLeads(world: World, amount: number) {
  const leads = leadsOf(world);
  const agentId = world.agents[0]?.user.agentId ?? 0;
  const listings = listingsOf(world).filter((one) => one.agentId === agentId);
  // Leads from the profile count towards the amount too. If there are enough already, the loop
  // doesn't run and none are removed.
  const missing = amount - leadsOfAgent(world, agentId).length;
  for (let place = 0; place < missing; place += 1) {
    const listing = of(listings, place);
    // Eight a day, going back from 10 days ago: place 80 is 20 days old.
    const time = Date.now() - (10 + place / 8) * day;
    const lead = makeLead(world, leads.length, { agentId, listing, time, isRead: true });
    leads.push(lead);
    countLead(world, lead, { unread: 0, total: 1 });
  }
}
