import { Analytics } from '@orl/shell/analytics/Analytics';
import { AnalyticsString } from '@orl/shell/constants/AnalyticsString';
import type { FilterParams } from '../filters/filterParams';
import type { Enquirer, LeadDetailsRecord, LeadListing } from '../model/Lead';
import type { SearchPreferences } from '../state/SearchPreferences';
import { leadParameters, searchParameters, suggestionParameters } from './leadParameters';

const { event, eventAction, eventCategory, eventLabel, eventSource } = AnalyticsString;

/** The kinds of steps in the leads. */
const kinds = {
  navigation: [event.navigationLead, eventCategory.navigation, eventAction.navigation],
  filter: [event.filterLead, eventCategory.filterLead, eventAction.filter],
  search: [event.searchLead, eventCategory.searchLead, eventAction.search],
} as const;

function log(kind: keyof typeof kinds, label: keyof typeof eventLabel, details?: object) {
  const [name, category, action] = kinds[kind];
  Analytics.logEvent(name, {
    eventCategory: category,
    eventAction: action,
    eventLabel: eventLabel[label],
    eventSource: eventSource.leadManagement,
    details: { ...details },
  });
}

interface Search {
  searchPreferences: SearchPreferences;
  filterParams?: FilterParams;
}
const logSearch =
  (kind: 'filter' | 'search', label: keyof typeof eventLabel) =>
  ({ searchPreferences, filterParams }: Search) =>
    log(kind, label, searchParameters(searchPreferences, filterParams));

const logLead =
  (label: keyof typeof eventLabel) =>
  ({ leadDetails }: { leadDetails: LeadDetailsRecord }) =>
    log('navigation', label, leadParameters(leadDetails));

/** The agent's steps through the leads, as the brand's analytics know them. */
export const Tracking = {
  clickUnreadToggleTrack: (isOn: boolean) =>
    log('navigation', isOn ? 'onClickUnreadToggleOn' : 'onClickUnreadToggleOff'),
  onClickFilterTrack: logSearch('filter', 'onClickFilter'),
  removeLeadFilterTrack: logSearch('filter', 'removeAllLeadFilter'),
  removeKeywordTrack: logSearch('search', 'removeKeyword'),
  autoSuggestTrack: (
    searchPreferences: SearchPreferences,
    filterParams: FilterParams,
    suggestion: LeadListing | Enquirer,
  ) =>
    log('search', 'autoSuggestKeyword', {
      ...suggestionParameters(suggestion),
      ...searchParameters(searchPreferences, filterParams),
    }),
  clickLeadDetailsTrack: logLead('onClickLeadDetails'),
  clickViewListingTrack: logLead('onClickViewListing'),
  whatsappTrack: logLead('whatsapp'),
  emailTrack: logLead('email'),
  callTrack: logLead('call'),
  viewMoreTrack: () => log('navigation', 'viewMore'),
  clickFeedbackTrack: () => log('navigation', 'onClickFeedback'),
};
