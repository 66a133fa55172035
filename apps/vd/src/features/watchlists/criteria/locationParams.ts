import {
  MY_TRANSPORT_OBJECT_TYPES,
  SuggestionObjectType,
} from '@vd/base/constants/SuggestionObjectType';
import { getStateDataFromAutoSuggestionItem } from '@vd/base/utilities/locations/getStateDataFromAutoSuggestionItem';
import type { SearchParams } from '@vd/domain/watchlists/SearchParams';
import { DEFAULT_STREET_SEARCH_TYPE } from '../listingSearch';
import { mapArrayCode, toNumber } from './codes';
import type { SearchLocation } from './SearchLocation';

interface Around {
  distance?: string | number;
  keyword?: string;
}

type Reader = (location: SearchLocation, around: Around) => SearchParams;

/** The radius in kilometres unless the agent chooses one. */
const DEFAULT_DISTANCE_KM = '1';
const DEFAULT_DISTANCE_MRT_KM = '1';

const {
  Area,
  District,
  FreeText,
  HdbEstate,
  Location,
  MrtStation,
  Neighborhood,
  Property,
  Region,
  School,
  SingleDistrict,
  SingleHdbEstate,
  SingleMrtStation,
  State,
  Street,
  SubNeighborhood,
  Transportation,
} = SuggestionObjectType;

const isStation = (objectType: string) =>
  objectType === MrtStation || MY_TRANSPORT_OBJECT_TYPES.includes(objectType);

const listed = (codes?: string) => codes?.split(', ');

/** Around a point, which the suggestions of some places lack. */
const readPoint: Reader = (
  { objectType, objectId, centerLatitude, centerLongitude },
  { distance },
) => {
  if (centerLatitude === undefined || centerLongitude === undefined) return {};
  const isTransport = isStation(objectType) || objectType === Transportation;
  return {
    centerLatitude,
    centerLongitude,
    distance: distance
      ? String(distance)
      : isTransport
        ? DEFAULT_DISTANCE_MRT_KM
        : DEFAULT_DISTANCE_KM,
    mrtStations: isStation(objectType) ? objectId : undefined,
  };
};

const readStreet: Reader = ({ displayText }, { keyword }) => ({
  freetext: displayText,
  ...(keyword?.trim() ? { keyword } : { searchType: DEFAULT_STREET_SEARCH_TYPE }),
});

const readState: Reader = (location) => {
  const { state, district, areas } = getStateDataFromAutoSuggestionItem(location);
  return {
    regionCode: state.code,
    districtCode: district.code && mapArrayCode([district.code]),
    areaCode: mapArrayCode(areas.map(({ code }) => code)),
  };
};

const readers: Partial<Record<string, Reader>> = {
  ...Object.fromEntries(
    [MrtStation, Transportation, School, Location, ...MY_TRANSPORT_OBJECT_TYPES].map((type) => [
      type,
      readPoint,
    ]),
  ),
  [Street]: readStreet,
  [FreeText]: ({ displayText }) => ({ freetext: displayText }),
  [Property]: ({ objectId }) => ({ propertyId: toNumber(objectId) }),
  [State]: readState,
  [Region]: ({ objectId }) => ({ regionCode: mapArrayCode(objectId.split(',')) }),
  [District]: ({ objectId }) => ({ districtCode: mapArrayCode(listed(objectId)) }),
  [SingleDistrict]: ({ objectId }) => ({ districtCode: mapArrayCode(listed(objectId), true) }),
  [HdbEstate]: ({ objectId }) => ({ hdbEstate: mapArrayCode(listed(objectId)) }),
  [SingleHdbEstate]: ({ extraValues }) => ({ hdbEstate: mapArrayCode(listed(extraValues), true) }),
  [Area]: ({ extraValues }) => ({ zoneIds: mapArrayCode(listed(extraValues), true) }),
  [Neighborhood]: ({ objectId }) => ({ zoneIds: mapArrayCode(objectId.split(',')) }),
  [SubNeighborhood]: ({ objectId }) => ({ subZoneIds: mapArrayCode(objectId.split(',')) }),
  // A station has a code for each of its lines.
  [SingleMrtStation]: ({ objectId }) => ({ mrtStations: objectId.replace(/\/|[, ]+/g, ',') }),
};

/** How the watchlist service names a place. */
export const locationParams = (location: SearchLocation | undefined, around: Around) =>
  (location && readers[location.objectType]?.(location, around)) ?? {};

/** The place is a point of interest, around which listings are searched. */
export const isPoi = (location?: SearchLocation) =>
  !!location?.centerLatitude && !!location.centerLongitude && location.objectType !== MrtStation;
