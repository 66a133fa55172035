import type { LeadFilters } from '@vd/domain/lead/filters/leadFilters';
import {
  LeadIntentFilter,
  LeadQualityFilter,
  LeadRoleFilter,
  LeadStatusFilter,
  LeadTypeFilter,
} from '@vd/domain/lead/filters/leadFilters';
import { MatchType } from '@vd/domain/lead/leadCodes';
import type { LeadSearchOptions } from '@vd/domain/lead/store/leadQuery';
import { formatString } from '../search/formatString';

interface Narrowed {
  searchText: string;
  filters: Partial<LeadFilters>;
  searchOptions: Pick<LeadSearchOptions, 'selectedListing' | 'selectedEnquirer'>;
  paginationInfo: { totalRecords?: number };
}

const roles: Partial<Record<string, string>> = {
  [LeadRoleFilter.Agent]: 'Agent',
  [LeadRoleFilter.Other]: 'Not Agent',
};

export const formatRoles = (values: readonly string[]) =>
  values.map((value) => roles[value] ?? '').join(', ');

const qualityOf = (value: string) =>
  value === LeadQualityFilter.Hot || value === LeadQualityFilter.Warm ? value : 'OTHERS';

/** What of the table the values hold, in the order of the table. */
const named = (values: readonly string[], names: readonly (readonly [string, string])[]) =>
  names.flatMap(([value, name]) => (values.includes(value) ? name : []));

const categoryOf = ({ selectedListing, selectedEnquirer }: Narrowed['searchOptions']) => {
  if (selectedListing) return formatString(MatchType.Listing);
  return selectedEnquirer ? formatString(MatchType.Enquirer) : null;
};

/** How analytics names the filters and the search of the lead list. */
export function mapFilterForEvent(store: Narrowed, isQualityHidden: boolean) {
  const { searchText, filters, searchOptions, paginationInfo } = store;
  const {
    'lead-quality': quality = [],
    'lead-type': types = [],
    'interested-via': via = [],
    leadIntent: intents = [],
    role = [],
    status = [],
  } = filters;
  const isEveryStatus = status.length === 0 || status.includes(LeadStatusFilter.Read);

  return {
    eventData: {
      free_text_search: searchText,
      lead_quality: isQualityHidden ? '' : quality.map(qualityOf),
      via,
      lead_type: [
        ...named(types, [
          [LeadTypeFilter.Active, 'active_listing'],
          [LeadTypeFilter.Inactive, 'inactive_listing'],
        ]),
        ...named(intents, [
          [LeadIntentFilter.Seller, 'seller_profile'],
          [LeadIntentFilter.Other, 'other_profile'],
        ]),
      ],
      search_category: categoryOf(searchOptions),
      is_seller_lead: intents.includes(LeadIntentFilter.Seller) ? 'Yes' : 'No',
      status: isEveryStatus ? 'All' : 'Unread',
      enquirer_type: formatRoles(role),
      result: paginationInfo.totalRecords,
      quickFilter: [
        ...named(quality, [[LeadQualityFilter.Hot, 'Hot']]),
        ...named(role, [[LeadRoleFilter.Agent, 'Agent']]),
        ...named(intents, [[LeadIntentFilter.Seller, 'Seller']]),
        ...(isEveryStatus ? [] : ['Unread']),
      ],
    },
  };
}
