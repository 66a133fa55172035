/** A placement on a condominium, an estate or a station, as the service has it. */
export interface PlacementSlot {
  objectId?: string | number;
  /** In Crest credits, by duration; "30d" for 30 days. */
  creditCharge?: Partial<Record<string, number>>;
  noOfAvailableSlots?: number;
  /** Those of this agent. */
  bookings?: unknown[];
  /** Of a project that is not completed yet. */
  completionYear?: number | string | null;
  transitName?: string;
}

type Failure = (reason?: string) => void;

interface Booking {
  slot: PlacementSlot;
  /** In days. */
  duration: number;
  /** The Crest credits that the agent has seen. */
  bookingCharge: number;
  startDate: Date;
  tabKey: string;
}

interface Priority {
  tabKey: string;
  slotData: PlacementSlot;
  listingId: number;
  prevListingId?: number;
  parentTabKey: string;
  sectionKey: string;
}

/** What the rank of a listing asks of the placements. */
export interface ApexaAgentStore {
  /** The types of placement, each with the groups of property types that it covers. */
  apexaAgentMenuData:
    | { apexaAgentType: { code: string; groupCodes?: Partial<Record<string, unknown>> } }[]
    | null;
  /** By the id of the place. */
  listingDataByProperty: Partial<Record<string, PlacementSlot>>;
  /** The product is withdrawn: nothing below does anything. */
  isApexaAgentSunset: boolean;
  isListingSlotsLoading: boolean;
  fetchListingSlots(tabKey: string, placeIds: string[]): Promise<void>;
  /** A slot that is not open yet fails with the day on which it opens. */
  bookSlot(booking: Booking, onSuccess: () => void, onFailure: Failure): Promise<void>;
  updateSlotData(
    slot: { slotData: PlacementSlot; tabKey: string },
    onSuccess: () => void,
    onFailure: Failure,
  ): Promise<void>;
  changeListingPriority(priority: Priority): Promise<void>;
}
