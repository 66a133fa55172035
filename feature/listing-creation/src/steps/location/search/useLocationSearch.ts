import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import {
  locationSearchModalUIAtom,
  searchTextAtom,
  setLocationSuggestionsActionAtom,
  setProjectActionAtom,
} from './searchAtoms';

const PAUSE = 500;

/** Searches for what the agent types, once the typing pauses, and tells how the search stands. */
export function useLocationSearch() {
  const searchText = useAtomValue(searchTextAtom);
  const ui = useAtomValue(locationSearchModalUIAtom);
  const { projectTypeGroupExclude, excludeStateGroup, shouldShowLocationSuggestions } = ui;
  const searchProjects = useSetAtom(setProjectActionAtom);
  const searchSuggestions = useSetAtom(setLocationSuggestionsActionAtom);
  const [answered, setAnswered] = useState<string>();
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt searches for the same again
  useEffect(() => {
    if (!searchText) return;
    const timer = setTimeout(async () => {
      const answer = searchProjects({ searchText, projectTypeGroupExclude, excludeStateGroup });
      if (shouldShowLocationSuggestions) {
        searchSuggestions(null); // those of an earlier text, as these may come after the projects
        searchSuggestions({ searchText, excludeStateGroup });
      }
      if (await answer) setAnswered(searchText);
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [
    searchText,
    projectTypeGroupExclude,
    excludeStateGroup,
    shouldShowLocationSuggestions,
    searchProjects,
    searchSuggestions,
    attempt,
  ]);

  function retry() {
    setAnswered(undefined);
    setAttempt(attempt + 1);
  }

  function status() {
    if (!searchText) return 'idle';
    if (answered !== searchText) return 'searching';
    if (ui.projectSearchState?.status === 'failure') return 'failed';
    return ui.projectResults.length > 0 ? 'found' : 'empty';
  }
  return { ...ui, searchText, status: status(), retry };
}
