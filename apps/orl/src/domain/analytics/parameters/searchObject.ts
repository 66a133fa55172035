import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { NumberFormatter } from '@orl/base/helpers/NumberFormatter';
import type { ReferenceValue } from '@orl/domain/graphql/ApolloHelper';
import { pairOf } from './pairOf';

type Code = string | number | null;

/** What an agent looks for among their listings. */
export interface ListingSearch {
  searchQuery?: string;
  searchPageNumber?: number;
  searchSortBy?: string;
  searchFiltersChannel?: Code;
  searchFiltersPropertyType?: Code;
  searchFiltersTier?: Code;
  searchFiltersUnitType?: Code;
  searchFiltersFromPrice?: Code;
  searchFiltersToPrice?: Code;
  searchLocationLevel1?: string;
  searchLocationLevel2?: string;
  searchLocationLevel3?: string;
  searchLocationLevel5?: string;
  searchListingStatus?: Code;
  searchAutoUpgradeAutomation?: unknown;
}

/** The meanings of the codes 1, 2, 3 ... */
const names = {
  channel: ['Buy', 'Rent'],
  tier: ['Premium', 'Feature', 'Standard'],
  unitType: [
    'Intermediate',
    'Corner Lot',
    'End Lot',
    'Duplex',
    'Triplex',
    'Penthouse',
    'Studio',
    'Soho',
    'Dual Key',
  ],
  status: ['Draft', 'Online', 'Offline', 'Deleted', 'Expired'],
};

const orders: Partial<Record<string, string>> = {
  'new-to-old': 'newest to oldest',
  'old-to-new': 'oldest to newest',
};

function named(kind: keyof typeof names, code: Code | undefined, fallback = 'All') {
  const name = names[kind][Number(code) - 1];
  return name ? pairOf(Number(code), name) : fallback;
}

/** They are stored as a text in JSON. Without them nothing can be said of a search. */
async function propertyTypes(): Promise<ReferenceValue[]> {
  const { getItem, KEY } = StringifyAsyncStorage;
  return JSON.parse((await getItem<string>(KEY.referenceDataPropertyType)) ?? '');
}

export async function searchObject(search: ListingSearch) {
  const types = await propertyTypes();
  const type = types.find(({ code }) => String(code) === String(search.searchFiltersPropertyType));
  const price = (amount?: Code) => NumberFormatter.numberWithCommas(amount) || '0';
  return {
    search_query: search.searchQuery || 'NA',
    search_page_number: search.searchPageNumber,
    search_sort_by: orders[search.searchSortBy ?? ''],
    search_filters_channel: named('channel', search.searchFiltersChannel),
    search_filters_property_type: type?.code && type.label ? pairOf(type.code, type.label) : 'All',
    search_filters_tier: named('tier', search.searchFiltersTier),
    search_filters_unit_type: named('unitType', search.searchFiltersUnitType),
    search_filters_pricerange_min: price(search.searchFiltersFromPrice),
    search_filters_pricerange_max: price(search.searchFiltersToPrice),
    search_location_level_1: search.searchLocationLevel1 || 'All',
    search_location_level_2: search.searchLocationLevel2 || 'All',
    search_location_level_3: search.searchLocationLevel3 || 'All',
    search_location_level_5: search.searchLocationLevel5 || 'All',
    search_listing_status: named('status', search.searchListingStatus, ''),
    search_filters_upgrade_automation: search.searchAutoUpgradeAutomation,
  };
}
