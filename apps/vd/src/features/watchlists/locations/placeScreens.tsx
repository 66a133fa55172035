import { SuggestionObjectType } from '@vd/base/constants/SuggestionObjectType';
import { useStore } from '@vd/domain/useStore';
import type { SearchLocation } from '../criteria/SearchLocation';
import {
  searchByAreaViewModelOf,
  searchByDistrictViewModelOf,
  searchByHDBEstatesViewModelOf,
} from '../stores/places/placeViewModels';
import { fromAreas, fromDistricts, fromHDBEstates } from './locationItems';
import { PlacesScreen } from './PlacesScreen';

const { Area, SingleDistrict, SingleHdbEstate } = SuggestionObjectType;

const codesIn =
  (kind: string, member: 'objectId' | 'extraValues') =>
  ({ objectType, ...location }: SearchLocation) =>
    objectType === kind ? location[member]?.split(', ') : undefined;

const districtCodes = codesIn(SingleDistrict, 'objectId');
const estateCodes = codesIn(SingleHdbEstate, 'extraValues');
const areaCodes = codesIn(Area, 'extraValues');

interface Props {
  route: { params?: { source?: 'DISTRICT' | 'HDB' } };
}

export function TWSearchByDistrictOrHDBScreen({ route }: Props) {
  const store = useStore();
  return route.params?.source === 'HDB' ? (
    <PlacesScreen
      model={searchByHDBEstatesViewModelOf(store)}
      title="trendwell.search_by_hdb"
      readCodes={estateCodes}
      createItem={fromHDBEstates}
    />
  ) : (
    <PlacesScreen
      model={searchByDistrictViewModelOf(store)}
      title="trendwell.search_by_district"
      readCodes={districtCodes}
      createItem={fromDistricts}
    />
  );
}

export const TrendwellSearchByAreaScreen = () => (
  <PlacesScreen
    model={searchByAreaViewModelOf(useStore())}
    title="trendwell.search_by_area"
    readCodes={areaCodes}
    createItem={fromAreas}
  />
);
