/** The search type of a street without a keyword, and the street that the listing search gets for it. */
export const DEFAULT_STREET_SEARCH_TYPE = 'street';
export const DEFAULT_STREET_ID = '0';

/** The choice "any" of the distance to an MRT station and of the last posting. */
export const FILTER_DEFAULT_SELECTION_CODE = '-1';

export const THREE_PLUS_MONTHS_KEY = '3+';

/** Months until a unit is free, by the code of the choice; -1 is open. */
export const availabilityCodesMap: Readonly<
  Record<string, { minAvailabilityFrom: number; maxAvailabilityTo: number }>
> = {
  '0': { minAvailabilityFrom: -1, maxAvailabilityTo: 0 },
  '1': { minAvailabilityFrom: 0, maxAvailabilityTo: 1 },
  '2': { minAvailabilityFrom: 1, maxAvailabilityTo: 2 },
  '3': { minAvailabilityFrom: 2, maxAvailabilityTo: 3 },
  [THREE_PLUS_MONTHS_KEY]: { minAvailabilityFrom: 3, maxAvailabilityTo: -1 },
};

/**
 * The criteria of a watchlist as the portal's results page names them; others keep their names.
 * One MRT station out of the suggestions goes as MRT_STATION instead.
 */
export const TrendwellToListingV1KeysMap = {
  listingType: 'listing_type',
  propertyTypeCode: 'property_type_code',
  propertyTypeGroup: 'property_type',
  districtCode: 'district_code',
  regionCode: 'region_code',
  hdbEstate: 'hdb_estate',
  mrtStations: 'MRT_STATIONS',
  propertyId: 'property_id',
  agentIds: 'agent_id',
  bedrooms: 'beds',
  bathrooms: 'baths',
  minPrice: 'minprice',
  maxPrice: 'maxprice',
  minSize: 'minsize',
  maxSize: 'maxsize',
  minLandSize: 'minsize_land',
  maxLandSize: 'maxsize_land',
  minPricePerArea: 'min_price_per_area',
  maxPricePerArea: 'max_price_per_area',
  minTopYear: 'min_top_year',
  maxTopYear: 'max_top_year',
  floorLevel: 'floor_level',
  leaseTerm: 'lease_term',
  tenureCode: 'tenure',
  unitFeatures: 'unit_features',
  projectFeatures: 'project_features',
  distanceToMRT: 'distance_to_mrt',
  lastPosted: 'last_posted',
} as const;

/** The same for the listing search service. */
export const TrendwellToListingV2KeysMap = {
  bedrooms: 'beds',
  agentIds: 'agentId',
  minPricePerArea: 'minPsf',
  maxPricePerArea: 'maxPsf',
} as const;
