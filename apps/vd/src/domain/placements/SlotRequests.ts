import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { Marketplaces } from '@vd/base/constants/markets';
import { agentListingUrl, agentServiceUrl, bffUrl, rmpAdsUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import { getDataByObjectId } from '@vd/base/utilities/placements/getDataByObjectId';
import { mapSlotItems } from '@vd/base/utilities/placements/mapSlotItems';
import type { AppState } from '@vd/domain/AppState';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { readListing } from '@vd/domain/listing/readListing';
import type { Auth } from '@vd/domain/session/Auth';
import { type FoundAddress, suggestionOf } from '@vd/kit/AddressSuggestion';
import dayjs from 'dayjs';
import { Platform } from 'react-native';
import type { PlacementSlot } from './PlacementSlot';
import {
  type ApexaAgentTabKey,
  ApexaAgentTabKeys,
  type ListingPriorityTabKey,
} from './placementKeys';
import { kindOf, mapApexaAgentType, type SlotPlace, typeIdentifier } from './slotKinds';
import type { MenuItem, SlotTab } from './slotTabs';

type SlotsReply = Parameters<typeof mapSlotItems<PlacementSlot>>[0];

export interface SlotSuggestion {
  objectId: string | number;
  displayText: string;
  displayType?: string;
  displayDescription?: string;
}

/** What the agent pays for. */
export interface Purchase extends SlotPlace {
  slot: PlacementSlot;
  /** In days. */
  duration: number;
  /** The Crest credits that the agent has agreed to. */
  bookingCharge: number;
  startDate: Date;
}

export interface Receipt {
  status: number;
  result?: { code?: number; values?: { openingDate?: string[] } };
}

/** A listing that a slot shows first. */
interface PriorityEntry {
  listingId: number;
  listingTypeCode: ListingPriorityTabKey;
  typeCode: string;
}

const headers = { 'Content-Type': 'application/json' };

/** What the stores of placements ask of the services. It keeps nothing, and rejects with their failures. */
export class SlotRequests {
  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
  ) {}

  /** The slots of a kind, or of some places; without either those that the agent has booked. */
  async lists(query: { apexaAgentType?: string; objectIds?: string } = {}) {
    const { result } = await this.get<{ result?: SlotsReply }>('/propertySpecialists/slots', query);
    return mapSlotItems(result);
  }

  /** A slot as it is now; null when the service does not know it. */
  async slot({ objectId }: PlacementSlot, tabKey: ApexaAgentTabKey) {
    const type = mapApexaAgentType(tabKey);
    const lists = await this.lists({ apexaAgentType: type, objectIds: String(objectId) });
    const groups = type === 'NEW_LAUNCH' ? (lists.NEW_LAUNCH[0] ?? {}) : { [type]: lists[type] };
    const slotData = Object.fromEntries(
      Object.entries(groups).map(([key, data]) => [key, { data }]),
    );
    return getDataByObjectId({ slotData, objectId: objectId ?? '' });
  }

  /** The kinds of placements, with the groups of property types that each covers. */
  async kinds() {
    const { brand, countryCode } = this.place;
    const { result } = await NetworkService.get<{ result: MenuItem[] }>(
      '/apexaAgentMenus',
      { data: { brand, countryCode } },
      {},
      rmpAdsUrl(this.appStateStore.locale),
      'v3',
    );
    return result;
  }

  /** Places whose names begin with what the agent types. */
  async suggestions(
    keyword: string,
    { searchExclude, searchObjectType, includeNewLaunch }: SlotTab,
  ) {
    const { result } = await NetworkService.get<{ result?: FoundAddress[] }>(
      pathOf`/${Config.COUNTRY}/property-specialist/prefix-search`,
      {
        data: {
          keyword,
          locale: this.appStateStore.locale,
          limit: 25,
          from: 'listing',
          property_type_group_exclude: searchExclude,
          object_type: searchObjectType,
          region: Config.COUNTRY,
          include_new_launch: includeNewLaunch,
        },
      },
      {},
      agentServiceUrl(this.appStateStore.locale),
    );
    return (result ?? []).map(suggestionOf);
  }

  order(
    action: 'book' | 'reserve' | 'extend',
    { slot, duration, bookingCharge, startDate, ...place }: Purchase,
  ) {
    return this.post<Receipt>(
      '/propertySpecialists',
      { action, ...this.place },
      {
        type: typeIdentifier(place),
        noOfDays: duration,
        expectedCredits: bookingCharge,
        startDate: dayjs(startDate).format('YYYY-MM-DD'),
        origin: `apexa-agent-booking-mobile-${Platform.OS}`,
        [kindOf(place.tabKey).bookedBy]: slot.objectId,
      },
    );
  }

  /** The agent's listings at the place of a slot, of the groups of property types that it covers. */
  async listingsAt({ objectId }: PlacementSlot, tabKey: ApexaAgentTabKey, groups?: object) {
    const { agentId } = this.authStore;
    const { locale } = this.appStateStore;
    const { listedBy } = kindOf(tabKey);
    const isMrt = tabKey === ApexaAgentTabKeys.Mrt;
    const at = isMrt
      ? { locale, mrt_stations: String(objectId).replaceAll('/', ','), market: 'residential' }
      : {
          ...(listedBy && { [listedBy]: objectId }),
          ...(groups && { property_type: Object.keys(groups) }),
        };
    const { listings } = await NetworkService.get<{ listings?: ManagedListing[] }>(
      isMrt ? '/listing/es/search' : '/listings',
      { data: { region: Config.COUNTRY, agent: agentId, agentId, limit: 100, ...at } },
      { headers },
      (isMrt ? bffUrl : agentListingUrl)(locale),
    );
    return (listings ?? []).map(readListing);
  }

  /** The listings that a slot shows first. */
  async priorities({ objectId }: PlacementSlot, apexaAgentType: string) {
    const { result } = await this.get<{ result?: PriorityEntry[] }>(
      '/propertySpecialists/prioritizedListing',
      { objectId, apexaAgentType },
    );
    return (result ?? []).map((entry) => ({ ...entry, listingId: Number(entry.listingId) }));
  }

  prioritise({ objectId }: PlacementSlot, typeCode: string, listingId: number) {
    const entry = { listingId, typeCode, objectId };
    return this.post('/propertySpecialists/prioritizedListing', this.place, entry);
  }

  /** Has the agent told when a slot is free or can be extended, or no longer. */
  notify(isEnabled: boolean, { objectId }: PlacementSlot, type: string) {
    const action = isEnabled ? 'createNotifications' : 'cancelNotifications';
    return NetworkService.post(
      pathOf`/${Config.COUNTRY}/property-specialist/${action}`,
      { data: { agentId: this.authStore.agentId, notifications: [{ type, objectId }] } },
      { headers },
      agentServiceUrl(this.appStateStore.locale),
      'v2',
    );
  }

  private get place() {
    return {
      agentId: this.authStore.agentId,
      brand: Marketplaces.Vd,
      countryCode: Config.COUNTRY,
    };
  }

  private get<Result>(path: string, query: object) {
    return NetworkService.get<Result>(
      path,
      { data: { ...this.place, ...query } },
      {},
      rmpAdsUrl(this.appStateStore.locale),
      'v3',
    );
  }

  private post<Reply>(path: string, query: object, data: object) {
    const asked = new URLSearchParams(
      Object.entries(query).map(([key, value]) => [key, `${value}`]),
    );
    return NetworkService.post<Reply>(
      `${path}?${asked}`,
      { data: { agentId: this.authStore.agentId, ...data } },
      { headers },
      rmpAdsUrl(this.appStateStore.locale),
      'v3',
    );
  }
}
