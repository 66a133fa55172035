import { boolean, type Column, json, number, optional, text } from '../store/columns';
import { type EntityOf, Table } from '../store/Table';

interface ProfileMedia {
  id: number;
  mediaId: number;
  agentId: number;
  isPrimary: number;
  sortOrder: number;
  mediaType: string;
  mediaClass: string;
  mimeType: string;
  mediaUrl: string;
  thumbnail: string;
  originalFileUrl: string;
}

interface Award {
  id: number | string;
  title: string;
  description?: string;
  issuedBy?: string;
  issuedMonth: number;
  issuedYear: number;
}

interface SocialProfile {
  id: number;
  website: string;
  facebookLink: string;
  instagramLink: string;
  tiktokLink: string;
  twitterLink: string;
  youtubeLink: string;
  linkedinLink: string;
  personalVideoLink: string;
}

interface Transactions {
  count: number;
  locations?: string[];
}

interface TransactionHistory {
  total: number;
  transactionType?: Partial<
    Record<
      'newSale' | 'resale' | 'roomRental' | 'wholeRental',
      { count: number; condo?: Transactions; hdb?: Transactions; landed?: Transactions }
    >
  >;
  clientType?: Partial<
    Record<'sellerCount' | 'buyerCount' | 'landLordCount' | 'tenantCount', number | string>
  >;
}

interface AgentEvent {
  id: number | string;
  eventName: string;
  description?: string;
  eventType: string;
  eventFormat: string;
  listingId?: number | string;
  startDate: string;
  endDate: string;
  startTime: string;
  endTime: string;
  eventLocation?: string;
  eventLink?: string;
  eventImage?: string;
}

interface Post {
  id: number;
  title: string;
  description?: string;
  link?: string;
  featuredMedia: { mediaUrl: string; mimeType?: string }[];
}

/** What a client wrote about the agent. */
interface Review {
  id: number;
  title: string;
  comment: string;
  overallRating: number;
  createdAt: string;
  isFeatured: boolean;
}

/** A listing as a card shows it. */
interface ListingCard {
  id: number;
  media?: { cover?: { V550?: string } };
  name?: string;
  price?: { pretty?: string };
  sizes?: string;
  typeText?: string;
  fullAddress?: string;
  urls?: unknown;
}

/** A list that the service sends too and that is not kept; only that it was null is. */
const notKept: Column<unknown> = {
  type: 'TEXT',
  read: () => null,
  write: (value) => (value === null ? 'null' : null),
};

/** A list that was not sent, since the agent's package does not hold it, is not one that is null. */
const sentOrNot = <T>(column: Column<T>): Column<T | undefined> => ({
  ...column,
  read: (stored) => (stored === null ? undefined : column.read(stored)),
});

/** The public profile of the agent who is logged in; its structures lie as the service sent them. */
export const agentProfileTableScheme = new Table('agent_profile', {
  agentId: number,
  packageType: text,
  statusCode: text,
  firstName: text,
  lastName: text,
  isVerified: boolean,
  jobTitle: json<string>(),
  jobTitleWasUndefined: optional(boolean),
  aboutYou: text,
  accountType: text,
  workingSince: json<string>(),
  emailId: text,
  profileImage: json<Partial<ProfileMedia>[]>(),
  agentAwards: json<Award[]>(),
  agentLicenceId: text,
  agencyName: text,
  agencyLogoUrl: text,
  agencyLicenceId: text,
  reviewsAndRatings: json<{ averageRating: number; numberOfRatings: number }>(),
  featuredReviews: json<Review[]>(),
  highlightedListings: json<ListingCard[]>(),
  socialProfile: json<SocialProfile>(),
  agentLanguages: json<{ languageId: number; language: string }[]>(),
  agentSkills: json<{ skillsId: number; name?: string; code?: string }[]>(),
  services: json<{ id: number; description?: string; code?: string }[]>(),
  operatesIn: json<{
    regions?: { code: string; id?: string }[];
    hdbEstates?: { code: string; name: string }[];
  }>(),
  transactionHistory: json<TransactionHistory>(),
  carouselImage: notKept,
  backgroundMedia: json<ProfileMedia[]>(),
  frameColor: json<string>(),
  personalVideoLinkLegacy: json<string>(),
  frameText: json<string>(),
  contact: json<Record<string, unknown>>(),
  agentEvents: json<AgentEvent[]>(),
  posts: sentOrNot(json<Post[]>()),
  sellerPitch: json<unknown>(),
  shouldShowActiveListings: optional(boolean),
  shouldShowUpgradeSection: optional(boolean),
  shouldShowProfilePhotoEdit: optional(boolean),
  shouldShowSellerProfileSection: optional(boolean),
  shouldShowBackgroundSlideshowEdit: optional(boolean),
});
export type AgentProfileEntity = EntityOf<typeof agentProfileTableScheme>;
