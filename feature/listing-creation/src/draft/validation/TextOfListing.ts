/** One of the two headlines, or of the two descriptions, of a draft. */
export interface TextOfListing {
  id: string;
  /** The text of the agent's own brand; in Thailand the Thai one. */
  isPrimary?: boolean;
  /** The listing is on both brands' portals, so that it needs both texts. */
  isRequired?: boolean;
}
