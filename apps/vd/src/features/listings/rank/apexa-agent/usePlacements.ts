import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { apexaAgentOf } from '@vd/domain/placements/apexaAgentOf';
import {
  calculateBookingStartDate,
  getIsSlotActive,
  isReservedOnly,
} from '@vd/domain/placements/bookingDates';
import { getPropertyId } from '@vd/domain/placements/listingPlace';
import type { PlacementSlot, SlotBooking } from '@vd/domain/placements/PlacementSlot';
import { ApexaAgentTabKeys, RankApexaAgentType } from '@vd/domain/placements/placementKeys';
import { useStore } from '@vd/domain/useStore';
import type { PlaceFacts } from '../getRankConditions';

/** The placement on a station near a listing. */
export interface MrtSlotItem {
  objectId: string;
  transitName: string;
  /** In Crest credits, for 30 days. */
  creditToBeCharged: number;
  startDate: Date;
  /** Under which the store reads the slots of stations. */
  axTypeLabel: typeof RankApexaAgentType.Transit;
  hasAlreadyBooked: boolean;
  /** Those that have ended. */
  bookings?: SlotBooking[];
}

const monthlyChargeOf = (slot?: PlacementSlot) => Number(slot?.creditCharge?.['30d']) || 0;

/** A slot that is not open yet can only be reserved. */
const freeSlotsOf = (slot?: PlacementSlot) =>
  slot && !isReservedOnly(slot) ? (slot.noOfAvailableSlots ?? 0) : 0;

const isFree = ({ noOfAvailableSlots, isCreditInsufficient, hasAlreadyBooked }: PlaceFacts) =>
  noOfAvailableSlots > 0 && !isCreditInsufficient && !hasAlreadyBooked;

/** The placements that could show the listing first: on its condominium or estate, and near it. */
export function usePlacements(item: ManagedListing, typeCode: RankApexaAgentType) {
  const app = useStore();
  const apexaAgent = apexaAgentOf(app);
  const { appState, balanceCredit } = app;
  const { Condo, Hdb, Transit } = RankApexaAgentType;
  const placeId = getPropertyId(typeCode, item);
  const stationIds = (item.pointOfInterest?.mrt ?? []).flatMap(({ objectId }) => objectId ?? []);
  const slots = apexaAgent.listingDataByProperty;
  const slot = slots[placeId];
  const credits = balanceCredit.crest?.amount ?? 0;
  const factsOf = (one?: PlacementSlot): PlaceFacts => ({
    noOfAvailableSlots: freeSlotsOf(one),
    isCreditInsufficient: monthlyChargeOf(one) > credits,
    hasAlreadyBooked: !!one && getIsSlotActive(one),
  });
  const place = factsOf(slot);

  const stations = stationIds.flatMap((objectId): MrtSlotItem[] => {
    const station = slots[objectId];
    if (!station || !isFree(factsOf(station))) return [];
    return [
      {
        objectId,
        transitName: station.transitName ?? objectId,
        creditToBeCharged: monthlyChargeOf(station),
        startDate: calculateBookingStartDate(),
        axTypeLabel: Transit,
        hasAlreadyBooked: false,
        bookings: station.bookings,
      },
    ];
  });

  return {
    slot,
    creditToBeCharged: monthlyChargeOf(slot),
    place,
    stations,
    isPlaceFree: isFree(place),

    async load() {
      if (apexaAgent.isApexaAgentSunset || typeCode === RankApexaAgentType.Others) return;
      appState.isLoading = true;
      const isUnknown = !slot?.bookings || apexaAgent.isListingSlotsLoading;
      if (isUnknown && (typeCode === Condo || (typeCode === Hdb && placeId))) {
        await apexaAgent.fetchListingSlots(typeCode, [placeId]);
      }
      // A project that is not completed has its slots among the new launches.
      if (typeCode === Condo && !apexaAgent.listingDataByProperty[placeId]) {
        await apexaAgent.fetchListingSlots(ApexaAgentTabKeys.NewLaunches, [placeId]);
      }
      if (stationIds.length > 0) await apexaAgent.fetchListingSlots(Transit, stationIds);
      appState.isLoading = false;
    },
  };
}
