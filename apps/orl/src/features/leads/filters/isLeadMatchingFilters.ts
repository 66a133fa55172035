import { checkedValues, type FilterOption, type FilterState } from '@orl/domain/lead/FilterState';
import type { NewLead } from '@orl/domain/lead/Lead';
import type { SearchPreferences } from '@orl/domain/lead/SearchPreferences';

/** Whether one of the codes is chosen; without a choice all are. */
function isChosen(options: FilterOption[], code?: string | null) {
  const codes = checkedValues(options).flatMap((value) => value.split(','));
  return codes.length === 0 || (!!code && codes.includes(code));
}

/** Whether one of the leads that have come in belongs to what the agent looks at. */
export const isLeadMatchingFilters = (
  events: NewLead[],
  { selectedEnquirer, selectedListing }: SearchPreferences,
  { leadQuality, leadType, role, source, unread }: FilterState,
) =>
  events.some(
    (lead) =>
      (!selectedEnquirer?.email || lead.consumerEmail === selectedEnquirer.email) &&
      (!selectedListing?.id || String(lead.listingId) === String(selectedListing.id)) &&
      isChosen(leadQuality, lead.latestLeadQuality) &&
      isChosen(leadType, lead.leadType?.toUpperCase().replace('AGENT_LISTING', 'ACTIVE_LISTING')) &&
      isChosen(role, lead.role) &&
      isChosen(source, lead.leadSourceAction?.toUpperCase()) &&
      !(unread && lead.isRead),
  );
