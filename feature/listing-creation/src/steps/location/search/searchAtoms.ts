import { BuildProfile } from '@core/env';
import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import { flowAtom, flowRequestAtoms } from '../../../base/flowAtom';
import { excludeStateGroupAtom } from '../../../data/search/excludeStateGroupAtom';
import { LoadLocationSuggestionsUseCase } from '../../../data/search/LoadLocationSuggestionsUseCase';
import { LoadProjectUseCase } from '../../../data/search/LoadProjectUseCase';
import type { ExcludeStateGroup } from '../../../data/search/ProjectRepository';
import { listingAtom } from '../../../draft/listingAtoms';
import { primaryAddressAtom } from '../../../draft/projectAtoms';
import { currentLocaleResultAtom } from '../../../draft/resultAtoms';
import { mapStatesAtom } from '../map/mapAtoms';

export const searchTextAtom = flowAtom('');

interface SuggestionSearch {
  searchText: string;
  excludeStateGroup?: ExcludeStateGroup;
}
interface ProjectSearch extends SuggestionSearch {
  projectTypeGroupExclude: readonly string[];
}

export const [setProjectActionAtom, projectSearchResultAtom] = flowRequestAtoms(
  (invoke, { searchText: location, ...filters }: ProjectSearch) =>
    invoke(LoadProjectUseCase, { location, ...filters }),
);
export const projectResultsAtom = atom((get) => succeededOr(get(projectSearchResultAtom), []));

/** Suggests states, cities and townships of the name that was typed. */
export const [setLocationSuggestionsActionAtom, locationSuggestionsResultAtom] = flowRequestAtoms(
  (invoke, search: SuggestionSearch) => invoke(LoadLocationSuggestionsUseCase, search),
);
export const locationSuggestionsAtom = atom((get) =>
  succeededOr(get(locationSuggestionsResultAtom), []),
);

// As the search names the groups of property types.
const nonResidential = ['COMMERCIAL', 'OTHERS'];
const residential = ['CONDO', 'SEMI', 'TERRACED', 'BUNGALOW', 'LANDED', 'HDB', 'APARTMENT'];

const withSuggestions: string[] = [BuildProfile.Malaysia, BuildProfile.Orlenta];

export const locationSearchModalUIAtom = atom((get) => {
  const listing = get(listingAtom);
  const { buildProfile, isTh } = get(mapStatesAtom);
  return {
    locale: succeededOr(get(currentLocaleResultAtom), 'en'),
    primaryAddress: get(primaryAddressAtom),
    projectResults: get(projectResultsAtom),
    projectSearchState: get(projectSearchResultAtom),
    locationSuggestions: get(locationSuggestionsAtom),
    locationSuggestionsState: get(locationSuggestionsResultAtom),
    location: listing?.locationText,
    isThailand: isTh,
    projectTypeGroupExclude:
      listing?.projectCategoryTypeCode === 'R' ? nonResidential : residential,
    excludeStateGroup: get(excludeStateGroupAtom),
    shouldShowLocationSuggestions: withSuggestions.includes(buildProfile),
  };
});

/** Begins with nothing of the last search. */
export const beginSearchActionAtom = atom(null, (_get, set) => {
  set(searchTextAtom, '');
  set(setProjectActionAtom, null);
  set(setLocationSuggestionsActionAtom, null);
});
