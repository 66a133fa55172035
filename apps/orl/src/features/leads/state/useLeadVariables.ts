import { useMemo } from 'react';
import { useLeadManagement } from './LeadManagementProvider';
import { searchParams } from './SearchPreferences';

/** Which leads the agent looks at: those of the filters and of the search. */
export function useLeadVariables() {
  const { filterParams, searchPreferences } = useLeadManagement();
  const { selectedListing, selectedEnquirer } = searchPreferences;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the open tab of the search changes nothing
  return useMemo(
    () => ({ ...filterParams, ...searchParams(searchPreferences) }),
    [filterParams, selectedListing, selectedEnquirer],
  );
}
