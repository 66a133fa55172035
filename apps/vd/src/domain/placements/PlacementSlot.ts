import type { SlotLists } from '@vd/base/utilities/placements/mapSlotItems';

export interface SlotBooking {
  id: number | string;
  /** Days, as "2027-01-31". The last one is booked as a whole. */
  startDate: string;
  endDate: string;
  /** In Crest credits. */
  creditsCharged?: number;
}

/** A place, or a kind of client or home, on which an agent can be shown first. */
export interface PlacementSlot {
  objectId?: string | number;
  objectName?: string;
  /** The name of a slot for a kind of client or home. */
  axName?: string;
  propertyName?: string;
  districtName?: string;
  estateName?: string;
  regionName?: string;
  /** What the place is, such as "Condominium". */
  fullDisplayType?: string;
  axTypeLabel?: string;
  imageUrl?: string;
  transitId?: string;
  transitName?: string;
  /** The lines that stop at a station. */
  transitColors?: { code: string; color: string }[];
  /** In Crest credits: "30d" for 30 days, "full" for 30 days without a discount. */
  creditCharge?: Partial<Record<string, number>>;
  /** Of a project that is not completed yet. */
  completionYear?: number | string | null;
  /** Until then a slot can only be reserved. */
  slotOpeningDate?: string | null;
  noOfAvailableSlots?: number;
  noOfActiveAgents?: number;
  noOfActiveListings?: number;
  noOfSearches?: number;
  hasNotificationEnabled?: boolean;
  isExtensible?: boolean;
  /** Those of this agent, the latest first. */
  bookings?: SlotBooking[];
}

export type PlacementLists = SlotLists<PlacementSlot>;
