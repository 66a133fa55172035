interface Mobile {
  countryCode?: string;
  subscriberNumber?: string;
  nationalDestinationCode?: string;
  nationalDestinationCodeInternational?: string;
}

/** How an agent can be reached. */
export interface ContactInformation {
  street1?: string;
  street2?: string;
  city?: string;
  postcode?: string;
  region?: { code?: string; description?: string };
  fax?: { subscriberNumber?: string };
  mobile?: Mobile;
  lineId?: string;
}

/** The agent's record of the agent service; empty until it is fetched. */
export interface ProfileData {
  id?: number;
  description?: string;
  jobTitle?: string;
  website?: string;
  agency?: { id?: number; name?: string; ceaLicenseNo?: string };
  /** The first one is the avatar. */
  photo?: string[];
  /** Accounts that the agent has on the other portal. */
  overlapAgent?: unknown[];
  /** The agent has chosen the newer listing creation. */
  isListingV3FlowOpted?: boolean;
  isCorporateAccount?: boolean;
  webUser?: {
    id?: number;
    accountRule?: {
      /** The package. */
      code?: string;
      accountType?: string;
      accountSubtype?: string;
      description?: string;
    };
    person?: { contactInformation?: ContactInformation };
    subscriptionEnd?: { date?: string };
  };
}
