import { ListingStatusCodes, ListingTypeCodes } from '@vd/base/constants/listingCodes';
import {
  type FilterOption,
  type ListingFilter,
  MainFilterType,
  NOTHING_CHOSEN,
} from './ListingFilter';

const option = (code: string, filterCode: string, label: string): FilterOption => ({
  code,
  'filter-code': filterCode,
  label,
});

const chips = (
  filter: Pick<ListingFilter, 'id' | 'label' | 'options' | 'filter-param'> & Partial<ListingFilter>,
): ListingFilter => ({
  type: MainFilterType.ChipMultiSelect,
  selections: [NOTHING_CHOSEN],
  'default-selection': NOTHING_CHOSEN,
  ...filter,
});

const status: ListingFilter = {
  id: 'listing_status_filter',
  type: MainFilterType.Radio,
  label: 'listings.status',
  'filter-param': 'status_code',
  selections: [0],
  'default-selection': 0,
  options: [
    option('active', ListingStatusCodes.Active, 'listings.filter_active'),
    option('draft', ListingStatusCodes.Draft, 'listings.filter_draft'),
    option('past', ListingStatusCodes.Past, 'listings.filter_past'),
  ],
};

const listingType = chips({
  id: 'listing_type_filter',
  label: 'listings.listing_type',
  'filter-param': 'listing_type',
  options: [
    option('sale', ListingTypeCodes.Sale, 'listings.for_sale'),
    option('rent', ListingTypeCodes.Rent, 'listings.for_rent'),
  ],
});

const hdb = option('hdb', 'H', 'listings.filter_hdb');
const condo = option('condo', 'N', 'listings.filter_condo');
const apartment = option('apartment', 'A', 'listings.filter_apartment');
const landed = option('landed', 'L', 'listings.filter_landed');

const propertyTypes = (homes: FilterOption[]) => [
  chips({
    id: 'market_type_filter',
    label: 'listings.filter_property_type',
    'filter-param': 'market_type',
    options: [
      option('residential', 'residential', 'listings.filter_residential'),
      option('commercial', 'commercial', 'listings.filter_commercial'),
    ],
  }),
  chips({
    id: 'residential_property_type_filter',
    type: MainFilterType.Sub,
    parent_filter: 'residential',
    label: 'listings.filter_residential',
    'filter-param': 'property_type_group',
    options: homes,
  }),
  chips({
    id: 'commercial_property_type_filter',
    type: MainFilterType.Sub,
    parent_filter: 'commercial',
    label: 'listings.filter_commercial',
    'filter-param': 'property_type_group',
    options: [
      option('retail', 'R', 'listings.filter_retail'),
      option('office', 'O', 'listings.filter_office'),
      option('industrial', 'I', 'listings.filter_industrial'),
    ],
  }),
];

const zippon = option('zippon', 'isZippon', 'listings.filter_zippon');
const boost = option('boost', 'isBoosted', 'listings.filter_boost');
const lumeno = option('lumeno', 'isLumeno,isRankedLumeno', 'listings.filter_lumeno');
const promoted = option('promoted-listing', 'isPromotedListing', 'listings.filter_promoted');

const adProducts = (options: FilterOption[]) =>
  chips({
    id: 'adproducts_filter',
    label: 'listings.filter_ad_products',
    'filter-param': 'products',
    options,
  });

/** The codes are days: listings that were last posted longer ago. */
const lastReposted = chips({
  id: 'repost_filter',
  type: MainFilterType.ChipSingleSelect,
  label: 'listings.last_reposted',
  'filter-param': 'maxstartdate',
  options: [
    option('over-7-days', '7', 'listings.filter_over_7_days'),
    option('over-14-days', '14', 'listings.filter_over_14_days'),
    option('over-30-days', '30', 'listings.filter_over_30_days'),
  ],
});

const performance = chips({
  id: 'performance_filter',
  label: 'listings.performance',
  'filter-param': 'performance',
  options: [
    option('leader', 'lead', 'listings.leader_performance'),
    option('near-leader', 'near-lead', 'listings.almost_leader_performance'),
    option('average', 'avg', 'listings.average_performance'),
    option('below-average', 'below-avg', 'listings.below_average_performance'),
  ],
});

const filtersOf = (homes: FilterOption[], products: FilterOption[]): ListingFilter[] => [
  status,
  listingType,
  ...propertyTypes(homes),
  adProducts(products),
  lastReposted,
  performance,
];

const singaporeHomes = [hdb, condo, apartment, landed];
const homes = [condo, apartment, landed];

/**
 * The filters of My Listings by market. Singapore alone has promoted listings, and a second version for
 * the time after Lumeno.
 */
export const filterConfigs = {
  sg: () => ({
    v1: () => filtersOf(singaporeHomes, [zippon, boost, lumeno, promoted]),
    v2: () => filtersOf(singaporeHomes, [zippon, boost, promoted]),
  }),
  my: () => filtersOf(homes, [zippon, boost, lumeno]),
  th: () => filtersOf(homes, [boost, lumeno]),
};
