import { useAtomValue, useSetAtom } from 'jotai';
import { useKelpioAnalytics } from '../access';
import { Screen, useOpenScreen } from '../Screen';
import { commonFiltersAtom, draftSectorAtom, searchPlaceActionAtom } from '../state';
import type { SearchResult } from './searchResults';

/** Leads to the projects of a city, or to the sales of one project. */
export function useSearch() {
  const openScreen = useOpenScreen();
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
      openScreen(tag === 'City' ? Screen.Projects : Screen.Transactions);
    },

    /** Looks for the chosen sector where the agent has looked last. */
    handleSearch() {
      searchPlace({ state, city });
      openScreen(Screen.Projects);
    },
  };
}
