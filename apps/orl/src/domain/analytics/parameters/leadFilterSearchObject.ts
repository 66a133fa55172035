import { DateFormatter, type GivenDate } from '@orl/base/helpers/DateFormatter';

type Text = string | null;

/** What the agent has limited the leads to. */
export interface LeadFilterSearch {
  formattedTitle?: Text;
  selectedListing?: { formattedTitle?: Text } | null;
  selectedEnquirer?: { name?: Text; email?: Text } | null;
  leadQuality?: string;
  leadType?: string;
  startDate?: GivenDate | null;
  endDate?: GivenDate | null;
}

export const leadFilterSearchObject = (filter: LeadFilterSearch) => ({
  search_filters_listing: filter.formattedTitle || filter.selectedListing?.formattedTitle,
  search_filters_enquirer: filter.selectedEnquirer?.name || filter.selectedEnquirer?.email,
  search_filters_lead_quality: filter.leadQuality,
  search_filters_lead_type: filter.leadType,
  search_filters_date: [filter.startDate, filter.endDate]
    .map(DateFormatter.formatDateForLeadsGA)
    .filter(Boolean)
    .join('-'),
});
