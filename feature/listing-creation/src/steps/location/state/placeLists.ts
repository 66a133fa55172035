import { type Result, succeededOr, success } from '@core/result';
import { atomWithResult } from '@core/usecase';
import { type Atom, atom } from 'jotai';
import { EMPTY, of } from 'rxjs';
import { reloadAtom } from '../../../base/flowAtom';
import { LocationGroupFilter, type LocationPage } from '../../../data/places/LocationRepository';
import { excludeStateGroupAtom } from '../../../data/search/excludeStateGroupAtom';
import { listingAtom } from '../../../draft/listingAtoms';
import {
  LoadCitiesUseCase,
  LoadDistrictsUseCase,
  LoadStatesUseCase,
  LoadTownshipsUseCase,
} from './placeLoaders';

export type PlacesAtom = Atom<Result<LocationPage> | undefined>;

/** Agents whose package leaves out the Klang Valley are offered the places outside it. */
export const locationGroupFilterAtom = atom((get) =>
  get(excludeStateGroupAtom) ? LocationGroupFilter.NonKlangValley : undefined,
);

/** Loads the lists of places again, all of which read it; after a failure nothing else would. */
export const retryPlacesAtom = reloadAtom();

/** The page before there is one. A loaded page has a limit. */
export const emptyPage = success<LocationPage>({
  results: [],
  pageInfo: { limit: 0, totalCount: 0 },
});
const initialValue = emptyPage;

export const storedStateAtom = atom((get) => get(listingAtom)?.state);
export const storedCityAtom = atom((get) => get(listingAtom)?.city);
export const storedSubTypeAtom = atom((get) => get(listingAtom)?.propertySubType);

export const setStatesResultAtom = atomWithResult(
  (invoke, get) => {
    get(retryPlacesAtom);
    return invoke(LoadStatesUseCase, { locationGroupFilter: get(locationGroupFilterAtom) });
  },
  { initialValue },
);

/** The places within the one that the draft names. */
const placesWithin = (parentAtom: typeof storedStateAtom, loader: typeof LoadCitiesUseCase) =>
  atomWithResult(
    (invoke, get) => {
      get(retryPlacesAtom);
      const parentId = get(parentAtom);
      const locationGroupFilter = get(locationGroupFilterAtom);
      return parentId ? invoke(loader, { parentId, locationGroupFilter }) : of(emptyPage);
    },
    { initialValue },
  );
export const setCitiesResultAtom = placesWithin(storedStateAtom, LoadCitiesUseCase);
export const setTownshipsResultAtom = placesWithin(storedCityAtom, LoadTownshipsUseCase);

/** Districts are asked for once the draft says what the property is. */
export const setDistrictsResultAtom = atomWithResult((invoke, get) => {
  get(retryPlacesAtom);
  return get(storedSubTypeAtom)
    ? invoke(LoadDistrictsUseCase, { locationGroupFilter: get(locationGroupFilterAtom) })
    : EMPTY;
});

/** The places of a list in the order in which they came; none while there is no list. */
export const placesIn = (listAtom: PlacesAtom) =>
  atom((get) => succeededOr(get(listAtom), emptyPage.data).results);

/** The places of a list by name. */
export const sortedPlacesIn = (listAtom: PlacesAtom) => {
  const placesAtom = placesIn(listAtom);
  return atom((get) =>
    [...get(placesAtom)].sort((one, other) =>
      one.name && other.name ? one.name.localeCompare(other.name) : 0,
    ),
  );
};
