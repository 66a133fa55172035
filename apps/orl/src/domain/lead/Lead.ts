type Maybe<T> = T | null | undefined;

export interface Enquirer {
  name?: string | null;
  email?: string | null;
  mobile?: string | null;
  whatsappUsername?: string | null;
}

interface Named {
  text?: string | null;
}

interface Coded extends Named {
  code?: string | number | null;
}

interface Price {
  currencyCode?: string | null;
  fixed?: number | null;
}

interface Area extends Named {
  measurementUnit?: Maybe<{ code?: string | number | null }>;
  value?: number | null;
}

interface Location {
  formattedAddress?: string | null;
  level1?: Maybe<Named>;
  level2?: Maybe<Named>;
  level3?: Maybe<Named>;
  level4?: Maybe<Named>;
  level5?: Maybe<Named>;
  postalCode?: Maybe<Named>;
}

export interface LeadListing {
  id: string | number;
  formattedTitle?: string | null;
  status?: Maybe<Coded>;
  salePrice?: Maybe<Price>;
  rentPrice?: Maybe<Price>;
  bedroom?: Maybe<Named>;
  bathroom?: Maybe<Named>;
  channel?: Maybe<Coded>;
  propertyType?: Maybe<Named>;
  description?: string | null;
  images?: Maybe<{ url?: string | null }[]>;
  landArea?: Maybe<Area>;
  builtUp?: Maybe<Area>;
  location?: Maybe<Location>;
}

/** One time at which the enquirer got in touch. */
export interface Interest {
  source?: string | null;
  timestamp: string;
}

interface Preference {
  listing?: Maybe<
    Partial<
      Record<'priceDesc' | 'locationDesc' | 'propertyTypeDesc' | 'configurationDesc', string | null>
    >
  >;
}

interface Insights {
  searchingSince?: string | null;
  recentAgentContacts?: number | null;
  qualityType?: string | null;
  /** What the enquirer is: "AGENT" or "CONSUMER". Lists of leads lack it. */
  leadRole?: string | null;
  histories?: Maybe<Interest[]>;
  preferences?: Maybe<Preference[]>;
}

/** As in the list. Codes are those of `leadCodes`. */
export interface Lead {
  id: string;
  createdDate?: string | null;
  updatedDate?: string | null;
  sources?: Maybe<string[]>;
  type?: string | null;
  intentType?: string | null;
  isRead?: boolean | null;
  isCrossListingActive?: boolean | null;
  targetUserLegacyIdOrl?: string | null;
  enquirer?: Maybe<Enquirer>;
  insights?: Maybe<Insights>;
  listingDetail?: Maybe<LeadListing>;
}

/** A lead by itself. */
export interface LeadDetailsRecord extends Lead {
  marketplace?: string | null;
  isVerified?: boolean | null;
  listingPreviewLink?: string | null;
}

export interface SearchedEnquirer extends Enquirer {
  mobileHash?: string | null;
}

/** What an agent can limit the leads to. */
export interface LeadSearchResult {
  enquirers?: Maybe<Maybe<SearchedEnquirer>[]>;
  listingDetails?: Maybe<Maybe<LeadListing>[]>;
}

/** What the service tells of a lead that has just come in. */
export interface NewLead {
  consumerEmail?: string | null;
  listingId?: string | number | null;
  latestLeadQuality?: string | null;
  leadType?: string | null;
  role?: string | null;
  leadSourceAction?: string | null;
  isRead?: boolean | null;
}
