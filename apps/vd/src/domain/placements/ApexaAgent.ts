import { Newest } from '@core/lifecycle';
import type { AppState } from '@vd/domain/AppState';
import type { Features } from '@vd/domain/features/Features';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { observeAll } from '@vd/domain/observeAll';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import { performOnce } from '@vd/domain/requests/performOnce';
import type { Auth } from '@vd/domain/session/Auth';
import { observableRef } from 'mobx';
import { getIsSlotActive } from './bookingDates';
import type { PlacementSlot } from './PlacementSlot';
import {
  ApexaAgentTabKeys,
  type ListingPriorityTabKey,
  ListingPriorityTabKeys,
} from './placementKeys';
import { messageOf, SlotCatalogue } from './SlotCatalogue';
import type { Purchase, Receipt } from './SlotRequests';
import { kindOf, type SlotPlace, typeIdentifier } from './slotKinds';
import { TABS_CONFIG } from './slotTabs';

type Success = () => void;
type Failure = (reason?: string) => void;
/**
 * A slot that is not open yet gives the day as its reason. Unclear is whether the agent has paid; an active
 * one was booked before, or on another device.
 */
export type PaymentProblem = 'notOpen' | 'unsent' | 'unclear' | 'active';
type PaymentFailure = (reason?: string, problem?: PaymentProblem) => void;

type ManagedSlot = SlotPlace & { slotData: PlacementSlot };

interface Priority {
  tabKey: ListingPriorityTabKey;
  slotData: PlacementSlot;
  listingId: number;
  prevListingId?: number;
  parentTabKey: SlotPlace['tabKey'];
  sectionKey?: SlotPlace['sectionKey'];
}

/** The service refuses a slot that is not open yet, and tells when it is. */
const NOT_OPEN = 10_008;

const nothingPrioritised = {
  [ListingPriorityTabKeys.Sale]: null,
  [ListingPriorityTabKeys.Rent]: null,
};

/** The paid placements of an agent. While the product is withdrawn, a change calls nobody back. */
export class ApexaAgent extends SlotCatalogue {
  /** The agent's listings at the place of the slot that is managed. */
  propertyListings: ManagedListing[] | null = null;
  /** Those that the slot shows first, by their type. */
  prioritizedListingIds: Record<ListingPriorityTabKey, number[] | null> = nothingPrioritised;
  /** By place: false once the agent has seen that the slot can be extended. */
  extensionRedDotIndicatorStatus: Partial<Record<string, boolean>> = {};
  agentListingsFetchInfo = new Progress({ loading: true });
  prioritizedListingsFetchInfo = new Progress({ loading: true });
  /** The places whose slots are being paid for. None is paid for twice. */
  readonly paying = new Set<PlacementSlot['objectId']>();
  private readonly agentListingFetches = new Newest();
  private readonly priorityFetches = new Newest();

  constructor(authStore: Auth, appStateStore: AppState, features: Features) {
    super(authStore, appStateStore, features);
    observeAll(this, {
      bookingData: observableRef,
      listingData: observableRef,
      listingDataByProperty: observableRef,
      searchData: observableRef,
      searchPropertyData: observableRef,
      suggestionsData: observableRef,
      apexaAgentMenuData: observableRef,
      propertyListings: observableRef,
      prioritizedListingIds: observableRef,
    });
  }

  get isListingPriorityTabLoading() {
    return this.agentListingsFetchInfo.isLoading || this.prioritizedListingsFetchInfo.isLoading;
  }

  bookSlot(purchase: Purchase, onSuccess?: Success, onFailure?: PaymentFailure) {
    return this.pay('book', purchase, onSuccess, onFailure);
  }

  /** Books a slot from the day on which it opens. */
  reserveSlot(purchase: Purchase, onSuccess?: Success, onFailure?: PaymentFailure) {
    return this.pay('reserve', purchase, onSuccess, onFailure);
  }

  extendSlot(purchase: Purchase, onSuccess?: Success, onFailure?: PaymentFailure) {
    return this.pay('extend', purchase, onSuccess, onFailure);
  }

  async fetchAgentListings({ slotData, ...place }: ManagedSlot) {
    if (this.isApexaAgentSunset) return this.agentListingsFetchInfo.end();
    const { code } = kindOf(place.tabKey);
    const kind = this.apexaAgentMenuData?.find((one) => one.apexaAgentType.code === code);
    await perform({
      task: 'fetching property listings',
      progress: this.agentListingsFetchInfo,
      fetches: this.agentListingFetches,
      send: () => this.requests.listingsAt(slotData, place.tabKey, kind?.apexaAgentType.groupCodes),
      show: (listings) => {
        this.propertyListings = listings;
      },
    });
  }

  async fetchPrioritizedListings({ slotData, ...place }: ManagedSlot) {
    if (this.isApexaAgentSunset) return this.prioritizedListingsFetchInfo.end();
    const type = typeIdentifier(place);
    await perform({
      task: 'fetching prioritized listings',
      progress: this.prioritizedListingsFetchInfo,
      fetches: this.priorityFetches,
      send: () => this.requests.priorities(slotData, type),
      show: (entries) => {
        const idsOf = (tabKey: ListingPriorityTabKey) =>
          entries
            .filter((entry) => entry.typeCode === type && entry.listingTypeCode === tabKey)
            .map(({ listingId }) => listingId);
        this.prioritizedListingIds = {
          [ListingPriorityTabKeys.Sale]: idsOf(ListingPriorityTabKeys.Sale),
          [ListingPriorityTabKeys.Rent]: idsOf(ListingPriorityTabKeys.Rent),
        };
      },
    });
  }

  /** Whether a slot that the agent has booked shows the listing before all others. Rejects when nobody knows. */
  async isShownFirst(listing: Pick<ManagedListing, 'id' | 'property' | 'location'>) {
    if (this.isApexaAgentSunset || !TABS_CONFIG) return false;
    if (!this.bookingData) await this.fetchBookingSlots();
    const places = [
      [ApexaAgentTabKeys.Condo, listing.property?.id],
      [ApexaAgentTabKeys.Hdb, listing.location?.hdbEstateCode],
    ] as const;
    for (const [tabKey, place] of places) {
      const slot = this.bookingData?.[tabKey].find(
        (one) => `${one.objectId}` === `${place}` && getIsSlotActive(one),
      );
      if (!slot) continue;
      const entries = await this.requests.priorities(slot, typeIdentifier({ tabKey }));
      return entries.some(({ listingId }) => listingId === listing.id);
    }
    return false;
  }

  /** Lets a slot show one of the agent's listings first. */
  async changeListingPriority(priority: Priority, onSuccess?: Success, onFailure?: Failure) {
    if (this.isApexaAgentSunset) return;
    const { tabKey, slotData, listingId, prevListingId, parentTabKey, sectionKey } = priority;
    const typeCode = typeIdentifier({ tabKey: parentTabKey, sectionKey });
    this.appStateStore.isLoading = true;
    await perform({
      task: 'changing the listing priority',
      send: () => this.requests.prioritise(slotData, typeCode, listingId),
      show: () => {
        const others = this.prioritizedListingIds[tabKey]?.filter((id) => id !== prevListingId);
        this.prioritizedListingIds = {
          ...this.prioritizedListingIds,
          [tabKey]: [...(others ?? []), listingId],
        };
        onSuccess?.();
      },
      fail: (failure) => onFailure?.(messageOf(failure)),
    });
    this.appStateStore.isLoading = false;
  }

  /** Tells the agent when a slot is free or can be extended, or no longer. */
  async toggleNotification(
    { isEnabled, slotData, ...place }: ManagedSlot & { isEnabled: boolean },
    onSuccess?: Success,
    onFailure?: Failure,
  ) {
    if (this.isApexaAgentSunset) return;
    await perform({
      task: 'toggle notification',
      send: () => this.requests.notify(isEnabled, slotData, typeIdentifier(place)),
      show: onSuccess,
      fail: (failure) => onFailure?.(messageOf(failure)),
    });
  }

  hideExtensionRedDot(objectId: string | number) {
    this.extensionRedDotIndicatorStatus[objectId] = false;
  }

  clearManageData() {
    this.agentListingFetches.forget();
    this.priorityFetches.forget();
    this.propertyListings = null;
    this.prioritizedListingIds = nothingPrioritised;
    this.agentListingsFetchInfo = new Progress({ loading: true });
    this.prioritizedListingsFetchInfo = new Progress({ loading: true });
  }

  override clear() {
    super.clear();
    this.extensionRedDotIndicatorStatus = {};
    this.clearManageData();
  }

  private async pay(
    action: 'book' | 'reserve' | 'extend',
    purchase: Purchase,
    onSuccess?: Success,
    onFailure?: PaymentFailure,
  ) {
    const { objectId } = purchase.slot;
    if (this.isApexaAgentSunset || this.paying.has(objectId)) return;
    this.paying.add(objectId);
    const settlement = await performOnce({
      task: action === 'extend' ? 'extending slot' : 'booking slot',
      send: () => this.requests.order(action, purchase),
      isAgreed: ({ status }) => status === 0,
      wasDone: () => this.isPaid(purchase),
      whenThere: 'active',
    });
    this.paying.delete(objectId);
    if (settlement?.outcome === 'done') onSuccess?.();
    else if (settlement) {
      const { outcome, isActive, failure, refusal } = settlement;
      const { result }: Partial<Receipt> = refusal;
      if (outcome !== 'refused') onFailure?.(undefined, outcome);
      else if (isActive) onFailure?.(undefined, 'active');
      else if (result?.code === NOT_OPEN) onFailure?.(result.values?.openingDate?.[0], 'notOpen');
      else onFailure?.(messageOf(failure));
    }
  }

  /** The slot has a booking that it had not before. */
  private async isPaid({ slot, tabKey }: Purchase) {
    const known = slot.bookings?.map(({ id }) => id) ?? [];
    const now = await this.requests.slot(slot, tabKey);
    if (!now) throw new Error('The service does not know the slot.');
    return !!now.bookings?.some(({ id }) => !known.includes(id));
  }
}
