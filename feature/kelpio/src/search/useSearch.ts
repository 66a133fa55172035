import { useAtomValue, useSetAtom } from 'jotai';
import { useKelpioAnalytics } from '../access';
import { Screen, useOpenScreen, useOpenSearchedProject } from '../Screen';
import { commonFiltersAtom, draftSectorAtom, searchPlaceActionAtom } from '../state';
import type { SearchResult } from './searchResults';

/** Leads to the projects of a city, or to the sales of one project. */
export function useSearch() {
  const openScreen = useOpenScreen();
  const openProject = useOpenSearchedProject();
  const { trackKelpioSearchEvent } = useKelpioAnalytics();
  const searchPlace = useSetAtom(searchPlaceActionAtom);
  const { state, city } = useAtomValue(commonFiltersAtom);
  const propertyType = useAtomValue(draftSectorAtom);

  return {
    selectResult({ title, tag, ...place }: SearchResult) {
      trackKelpioSearchEvent({ searchTerm: title, propertyType });
      searchPlace({
        landedType: place.landedType,
        city: place.city,
        projectName: place.projectName,
        state: place.state,
      });
      if (tag === 'City') openScreen(Screen.Projects);
      else openProject();
    },

    /** Looks for the chosen sector where the agent has looked last. */
    handleSearch() {
      searchPlace({ state, city });
      openScreen(Screen.Projects);
    },
  };
}
