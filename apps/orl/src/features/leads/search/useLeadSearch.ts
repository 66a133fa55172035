import { replaceQuotes } from '@core/services/replaceQuotes';
import { useLeadManagement } from '../state/LeadManagementProvider';

/** Searches for what the agent types. */
export function useLeadSearch() {
  const { debouncedQuery, clearSearchData } = useLeadManagement();
  return (text: string) => {
    const freeText = replaceQuotes(text).trim();
    if (freeText) debouncedQuery({ freeText });
    else clearSearchData();
  };
}
