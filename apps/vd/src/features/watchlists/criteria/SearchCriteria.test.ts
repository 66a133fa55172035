import { SuggestionObjectType } from '@vd/base/constants/SuggestionObjectType';
import type { CriteriaValues } from './CriteriaValues';
import {
  getListingV1ParamsfromSearchCriteria,
  getListingV2ParamsfromSearchCriteria,
} from './listingParams';
import { SearchCriteria } from './SearchCriteria';
import type { SearchLocation } from './SearchLocation';

const {
  District,
  FreeText,
  MrtStation,
  School,
  SingleDistrict,
  SingleHdbEstate,
  SingleMrtStation,
  State,
  Street,
} = SuggestionObjectType;

const place = (location: Partial<SearchLocation>) => ({
  objectType: FreeText,
  objectId: '',
  displayText: '',
  ...location,
});

function criteriaOf(values: CriteriaValues, location?: Partial<SearchLocation>) {
  const criteria = new SearchCriteria();
  Object.assign(criteria.values, values);
  if (location) criteria.setAutoSuggestionItem(place(location));
  return criteria;
}

const point = { centerLatitude: 1.3, centerLongitude: 103.8 };

test.each<[string, Partial<SearchLocation>, CriteriaValues, object]>([
  [
    'districts from the list',
    { objectType: SingleDistrict, objectId: '-1, 01, 02' },
    {},
    { districtCode: '01,02' },
  ],
  ['a suggested district', { objectType: District, objectId: '01' }, {}, { districtCode: '01' }],
  [
    'HDB estates, whose codes travel beside their names',
    { objectType: SingleHdbEstate, objectId: 'Bedok, Bishan', extraValues: '2, 3' },
    {},
    { hdbEstate: '2,3' },
  ],
  [
    'stations from the map',
    { objectType: SingleMrtStation, objectId: 'NS1/EW24, CC1' },
    {},
    { mrtStations: 'NS1,EW24,CC1' },
  ],
  [
    'a suggested station',
    { objectType: MrtStation, objectId: 'EW5', ...point },
    {},
    { ...point, distance: '1', mrtStations: 'EW5' },
  ],
  ['a station without a place', { objectType: MrtStation, objectId: 'EW5' }, {}, {}],
  [
    'a school',
    { objectType: School, objectId: '7', ...point },
    { distance: '3' },
    { ...point, distance: '3', isPoiSearch: 'true' },
  ],
  [
    'a street',
    { objectType: Street, displayText: 'Orchard Road' },
    { keyword: ' ' },
    { freetext: 'Orchard Road', searchType: 'street' },
  ],
  [
    'a street and a keyword',
    { objectType: Street, displayText: 'Orchard Road' },
    { keyword: ' pool ' },
    { freetext: 'Orchard Road', keyword: ' pool ' },
  ],
  [
    'areas of a district',
    { objectType: State, objectId: 'A1, A2, D, S', displayText: 'a, b, c, d' },
    {},
    { regionCode: 'S', districtCode: 'D', areaCode: 'A1,A2' },
  ],
  [
    'a whole state',
    { objectType: State, objectId: 'S', displayText: 'd' },
    {},
    { regionCode: 'S' },
  ],
])('%s become parameters', (_, location, values, expected) => {
  expect(criteriaOf(values, location).toSearchCriteriaParam()).toEqual({
    isPoiSearch: 'false',
    ...expected,
  });
});

test.each<[CriteriaValues, object]>([
  [{}, {}],
  [{ bedrooms: ['2', '3'] }, { bedrooms: '2,3' }],
  [
    { rentalType: ['0', '1'], bedrooms: ['2', '3'] },
    { rentalType: '0,1', bedrooms: '-1,2,3' },
  ],
  [{ rentalType: ['0', '1'], bedrooms: ['-1'] }, { rentalType: '0,1' }],
  [
    { rentalType: ['0'], bedrooms: ['-1'] },
    { rentalType: '0', bedrooms: '0,1,2,3,4,5' },
  ],
  [
    { rentalType: ['1'], bedrooms: ['4'] },
    { rentalType: '1', bedrooms: '-1' },
  ],
  [{ rentalType: ['-1'], bedrooms: ['-1'] }, {}],
  [
    { availability: ['1', '3+'] },
    { availability: '1,3+', minAvailabilityFrom: 0, maxAvailabilityTo: -1 },
  ],
  [{ minPrice: '0', maxPrice: 0 }, { minPrice: 0 }],
  [{ distanceToMRT: '-1', lastPosted: '7' }, { lastPosted: 7 }],
  [{ newProject: false, isVerified: true }, { isVerified: true }],
  [{ propertyUnitType: 'INT' }, { propertyUnitType: 'INT' }],
  [
    { listing_features: ['withVideos,withFloorplans', '-1'] },
    { withVideos: true, withFloorplans: true },
  ],
])('%j become the parameters %j', (values, expected) => {
  expect(criteriaOf(values).toSearchCriteriaParam()).toEqual({ isPoiSearch: 'false', ...expected });
});

test('the listing search and the results page get the same search in their own words', () => {
  const criteria = criteriaOf(
    {
      market: 'commercial',
      listingType: 'sale',
      propertyTypeGroup: 'H',
      propertyTypeCode: ['3A', '4A'],
      bathrooms: ['1', '5'],
      newProject: true,
      keyword: 'pool',
    },
    { objectType: MrtStation, objectId: 'EW5', ...point },
  );

  expect(criteria.toSearchCriteriaParamListing()).toEqual({
    market: 'commercial',
    listing_type: 'sale',
    property_type: 'H',
    property_type_code: ['3A', '4A'],
    baths: ['1', '5'],
    newProject: true,
    keyword: 'pool',
    MRT_STATION: 'EW5',
    distance: '1',
    ...point,
  });
  expect(criteria.toSearchCriteriaParamListingV2()).toEqual({
    isCommercial: true,
    listingType: 'sale',
    propertyTypeGroup: 'H',
    hdbType: ['3A', '4A'],
    bathrooms: '1',
    minBathrooms: '5',
    listingSubType: 'PROJ',
    freetext: 'pool',
    distance: '1',
    ...point,
  });
});

test('a saved search is read as it was meant, and stays as it is', () => {
  const saved = {
    listingType: 'rent',
    market: 'residential',
    freetext: 'Orchard Road',
    searchType: 'street',
    mrtStations: 'EW5,EW6',
    zoneIds: '4,5',
    availability: '0,1',
    minAvailabilityFrom: -1,
    maxAvailabilityTo: 1,
    withFloorplans: true,
  };
  const before = { ...saved };

  expect(getListingV1ParamsfromSearchCriteria(saved)).toEqual({
    listing_type: 'rent',
    market: 'residential',
    freetext: 'Orchard Road',
    street: '0',
    MRT_STATIONS: ['EW5', 'EW6'],
    zoneIds: ['4', '5'],
    availability: ['0', '1'],
    minAvailabilityFrom: -1,
    maxAvailabilityTo: 1,
    withFloorplans: 1,
  });
  expect(getListingV2ParamsfromSearchCriteria(saved)).toMatchObject({
    isCommercial: false,
    mrtStations: ['EW5', 'EW6'],
    availability: ['0', '1'],
  });
  expect(
    getListingV2ParamsfromSearchCriteria({ ...saved, distance: 1, ...point }),
  ).not.toHaveProperty('mrtStations');
  expect(saved).toEqual(before);
  expect([
    getListingV1ParamsfromSearchCriteria(null),
    getListingV2ParamsfromSearchCriteria({}),
  ]).toEqual([{}, null]);
});
