import type { PromptType } from '../model';

interface ListingTransparency {
  /** Where the agent opened the sheet. */
  location: string;
  /** 1 for the first card of the list. */
  listingPosition: number;
  updatedAvailability?: string;
  agentId?: number;
  listingId: number;
  reportType?: PromptType;
}

export const getPayloadForListingTransparencyEvent = ({
  location,
  listingPosition,
  updatedAvailability,
  agentId,
  listingId,
  reportType,
}: ListingTransparency) => ({
  agent_id: agentId,
  listing_id: listingId,
  report_type: reportType ?? null,
  loc: location,
  listing_rank: listingPosition,
  ...(updatedAvailability && { updated_availability: updatedAvailability }),
});
