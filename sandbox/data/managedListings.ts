import type { Context } from 'hono';
import { refuse, requireOwn } from '../checks';
import { type Env, shared, type World } from '../World';
import {
  areaText,
  type Listing,
  listingsOf,
  priceText,
  propertyTypeText,
  titleOf,
  typeText,
} from './listings';
import { mediaOf, mediaUrl } from './media';
import { chance } from './performance';
import { verificationOf } from './verifiedListings';

const day = 24 * 60 * 60_000;

interface RunningProduct {
  productType: string;
  isActive: boolean;
  isAuto: boolean;
  startDate: string;
  endDate: string;
  creditsCharged: number;
}

export interface RepostPlan {
  id: number;
  statusCode: 'ACTIVE' | 'SCHEDULED' | 'PAUSED';
  creditsUsed: number;
  startDate: string;
  endDate: string;
  recurring: number | null;
  schedules: unknown[];
}

/** What the agent manages of a listing. */
export interface Management {
  notes: string;
  prompt?: { type: string; source: string; endDate: string };
  products: RunningProduct[];
  autoRepostSchedule: RepostPlan | null;
  /** In milliseconds. */
  createdAt: number;
  expiresAt: number;
  qualityScore: number;
  leads: { unread: number; total: number };
}

const offsetOf = ({ settings }: World) => (settings.COUNTRY === 'th' ? 7 : 8) * 3_600_000;

/** What the clocks in the market show, as 2030-12-31T09:00:00. */
const momentOf = (world: World, time: number) =>
  new Date(time + offsetOf(world)).toISOString().slice(0, 19);

/** The credits of each product, and of publishing a listing. */
const prices: Record<string, Record<string, number>> = {
  sg: { activate: 0, repost: 3, 'boost-v2': 8, lumeno: 15, zippon: 20, 'zippon-pro': 45 },
  my: { activate: 0, repost: 2, 'boost-v2': 6, lumeno: 12, zippon: 16, 'zippon-pro': 30 },
  th: { activate: 5, repost: 1, 'boost-v2': 4, lumeno: 9 },
};

/** What a listing that may no longer be available carries. */
export const nlaPrompts = ['NLA_WARNING_PROMPT', 'NLA_CONFIRMED_PROMPT'];
const promptTypes = [...nlaPrompts, 'IN_OFFER_PROMPT'];

function firstState(world: World, { id, status, postedAt }: Listing): Management {
  const isActive = status === 'ACT';
  const running = isActive ? ['', 'boost-v2', '', 'zippon', '', 'lumeno', ''][id % 7] : '';
  const started = Date.now() - (id % 5) * day;
  const total = status === 'DRAFT' ? 0 : Math.floor(chance(id) * 12);
  return {
    notes: id % 6 === 0 ? 'Keys are with the owner. Viewings after 6 pm.' : '',
    prompt:
      isActive && id % 8 === 3
        ? {
            type: promptTypes[id % 3] ?? '',
            source: id % 2 ? 'ORGANIC' : 'INTERNAL',
            endDate: momentOf(world, Date.now() + 6 * day),
          }
        : undefined,
    products: running
      ? [
          {
            productType: running,
            isActive: true,
            isAuto: id % 2 === 0,
            startDate: momentOf(world, started),
            endDate: momentOf(world, started + 7 * day),
            creditsCharged: 8,
          },
        ]
      : [],
    autoRepostSchedule: null,
    createdAt: postedAt,
    expiresAt: status === 'EXP' ? Date.now() - 5 * day : postedAt + 90 * day,
    qualityScore: 45 + Math.round(chance(id + 0.5) * 55),
    leads: { unread: Math.floor(total / 3), total },
  };
}

/** The state of a listing as the agent has left it. */
export const managementOf = shared((world) => {
  const states = new Map<number, Management>();
  return (listing: Listing) => {
    const state = states.get(listing.id) ?? firstState(world, listing);
    states.set(listing.id, state);
    return state;
  };
});

const week = 7;
const weakerProducts = ['boost-v2', 'lumeno'];

/** What is left of the products that end when Zippon begins. It is taken off the price. */
const leftovers = (world: World, { products }: Management) =>
  Object.fromEntries(
    products
      .filter(({ productType, isActive }) => isActive && weakerProducts.includes(productType))
      .map(({ productType, startDate, creditsCharged }) => {
        const prorate = Math.floor(
          (Date.now() + offsetOf(world) - Date.parse(`${startDate}Z`)) / day,
        );
        const value = Math.floor((creditsCharged * (week - prorate)) / week);
        return [productType, { value, base: week, prorate }];
      }),
  );

interface Prices {
  charges: Partial<Record<string, number>>;
  pricingInfo: Partial<
    Record<string, { level?: string; topupCharges?: number; discountSource?: object }>
  >;
}

/** What the products cost an agent for this listing: their credits, and what they depend on. */
export function pricesOf(world: World, one: Listing): Prices {
  const charges = prices[world.settings.COUNTRY] ?? {};
  const discountSource = leftovers(world, managementOf(world)(one));
  const left = Object.values(discountSource).reduce((sum, { value }) => sum + value, 0);
  const topUp = (type: string) =>
    left > 0 && charges[type]
      ? { [type]: { topupCharges: Math.max(1, charges[type] - left), discountSource } }
      : {};
  return {
    charges: { ...charges, ...('zippon-pro' in charges && { 'zippon-pro_original': 50 }) },
    pricingInfo: {
      ...(one.id % 4 === 0 && { repost: { level: 'high' }, 'boost-v2': { level: 'low' } }),
      ...topUp('zippon'),
    },
  };
}

/** Lets a product run for a week from now; Zippon in the place of the weaker ones. */
export function startProduct(
  world: World,
  state: Management,
  productType: string,
  credits: number,
  isAuto: boolean,
) {
  const isStrong = productType.startsWith('zippon');
  state.products = state.products.filter(
    (running) =>
      running.productType !== productType &&
      !(isStrong && weakerProducts.includes(running.productType)),
  );
  state.products.push({
    productType,
    isActive: true,
    isAuto,
    startDate: momentOf(world, Date.now()),
    endDate: momentOf(world, Date.now() + week * day),
    creditsCharged: credits,
  });
}

/** The statuses of listings that were active once. */
export const pastStatuses = ['COMP', 'DEL', 'EXP'];

export function findListing(world: World, id: string | number) {
  const found = listingsOf(world).find((one) => one.id === Number(id));
  if (!found) throw refuse(404, `No listing ${id}.`);
  return found;
}

/** A listing of the agent who asks. */
export function findOwnListing(c: Context<Env>, world: World, id: string | number) {
  const listing = findListing(world, id);
  requireOwn(c, listing.agentId);
  return listing;
}

/** A medium of a listing of the agent who asks. */
export function findOwnMedium(c: Context<Env>, world: World, id: string | number) {
  const medium = mediaOf(world).get(id);
  findOwnListing(c, world, medium.ownerId);
  return medium;
}

/** How long the new rank of a listing takes after it was posted. */
const rankingTime = 20_000;

/** The place of a listing among comparable ones: the later posted, the better. */
export function rankOf({ id, postedAt }: Listing) {
  const total = 40 + Math.round(chance(id) * 160);
  const age = Math.min(1, (Date.now() - postedAt) / (90 * day));
  const isNew = Date.now() - postedAt > rankingTime;
  return {
    rank: 1 + Math.floor(age * (total - 1)),
    total,
    performance: ['lead', 'near-lead', 'avg', 'below-avg'][Math.floor(age * 3.99)] ?? '',
    updatedAt: new Date(isNew ? postedAt + rankingTime : postedAt - day).toISOString(),
  };
}

const advices = ['boost', 'inc-scr', 'repost', 'edit-cover', 'BLANK'];

/** How the views of a listing stand beside those of others, and what would help. */
const performanceOf = (one: Listing) => ({
  fact: { views: { status: rankOf(one).performance } },
  suggestions: [{ action: advices[one.id % advices.length] }],
});

/** The codes by which the filters tell types of property apart. */
export const groupOf = ({ group, propertyType }: Listing) => {
  if (group === 'C') return propertyType.includes('Office') ? 'O' : 'R';
  return propertyType === 'Apartment' || propertyType === 'Serviced Residence' ? 'A' : group;
};

const typeCodes: Partial<Record<string, string>> = { H: 'HDB', N: 'CONDO', A: 'APT', L: 'LANDED' };

/** An agent's first draft in Singapore is on a project that the reference data lacks. */
export const isTemporary = (world: World, { id }: Listing) =>
  world.settings.COUNTRY === 'sg' && id === 24_010_014;

/** A listing as My Listings receives it. */
export function managedListing(c: Context, world: World, one: Listing) {
  const state = managementOf(world)(one);
  const posted = Math.floor(one.postedAt / 1000);
  const group = groupOf(one);
  const [cover] = mediaOf(world).coverOf(one.id);
  const nextRepost = one.postedAt + day;
  const hasVideo = one.status === 'ACT' && one.id % 5 === 0;
  return {
    id: one.id,
    statusCode: one.status,
    version: one.id % 12 === 5 ? 'v2' : 'v3',
    typeCode: one.type.toLowerCase(),
    listingTypeCode: one.type,
    typeText: typeText(one),
    localizedTitle: titleOf(one),
    titles: { en: titleOf(one, 'en'), th: titleOf(one, 'th') },
    isCommercial: one.group === 'C',
    property: {
      id: isTemporary(world, one) ? null : one.id - 20_000_000,
      name: one.name,
      typeGroup: group,
      typeCode: typeCodes[group] ?? 'SHOP',
      typeText: propertyTypeText(one),
    },
    location: {
      postalCode: isTemporary(world, one) ? '' : one.postalCode,
      fullAddress: one.address,
      district: one.district,
      districtText: one.district,
    },
    sizes: {
      bedrooms: { value: one.bedrooms, text: `${one.bedrooms} bed` },
      bathrooms: { value: one.bathrooms },
      floorArea: [{ text: areaText(world, one) }],
    },
    price: { value: one.price, pretty: priceText(world, one) },
    media: {
      cover: cover && { V150: mediaUrl(c, cover, 'V150'), V550: mediaUrl(c, cover, 'V550') },
    },
    qualityScore: state.qualityScore,
    performance: one.status === 'ACT' ? performanceOf(one) : undefined,
    notes: state.notes,
    leadsCount: state.leads,
    promptInfo: state.prompt,
    ...(hasVideo && {
      aiGeneratedVideo: { status: 'READY' },
      aiVideoUrl: `${world.settings.ORIGINS['ai-video']}/files/${one.id}.mp4`,
    }),
    dates: {
      created: { unix: Math.floor(state.createdAt / 1000) },
      expiry: { unix: Math.floor(state.expiresAt / 1000) },
      ...(one.status !== 'DRAFT' && { lastPosted: { unix: posted } }),
    },
    repostStatus: { now: nextRepost < Date.now(), next: momentOf(world, nextRepost) },
    products: state.products,
    latestProducts: one.id % 3 ? [] : [endedBoost(world, one)],
    ...pricesOf(world, one),
    productSlotCount: { 'zippon-pro': one.id % 4 },
    productNotificationStatus: { 'zippon-pro': false },
    autoRepostSchedule: state.autoRepostSchedule,
    ...verificationOf(world)(one),
  };
}

const endedBoost = (world: World, { id }: Listing) => ({
  productType: 'boost-v2',
  isActive: false,
  endDate: momentOf(world, Date.now() - (1 + (id % 20)) * day),
});
