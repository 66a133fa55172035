import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import type { ManagedListing } from '../ManagedListing';

/** Where an event comes from. */
export interface MapperOptions {
  listing?: ManagedListing;
  webUser?: { id?: number };
  locale?: string;
  agentId?: number;
  formatMessage?: FormatMessage;
  /** Left out where an event does not tell how its screen was opened. */
  isDeeplinkFromNotification?: boolean;
  currentCampaign?: string;
}

/** Turns what happened on a screen into the properties of an analytics event. */
export abstract class BaseMapper {
  constructor(protected readonly options: MapperOptions = {}) {}

  protected get baseListingPayload() {
    const { listing } = this.options;
    return listing
      ? {
          listingID: String(listing.id),
          listingType: listing.typeCode,
          propertyType: listing.property?.typeCode,
        }
      : {};
  }

  /** Whether a notification brought the agent here, and of which campaign. */
  protected get origin() {
    const { isDeeplinkFromNotification, currentCampaign = '' } = this.options;
    if (isDeeplinkFromNotification === undefined) return {};
    return isDeeplinkFromNotification
      ? { Source: 'Deep-Linked Notification', Campaign: currentCampaign }
      : { Source: 'In-App' };
  }
}
