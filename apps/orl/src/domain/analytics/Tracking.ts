import { AnalyticsString } from '@orl/base/constants/AnalyticsString';
import { referenceData } from '@orl/base/constants/referenceData';
import { t } from '@orl/base/texts/t';
import type { FilterParams } from '@orl/domain/lead/filterParams';
import type { Enquirer, LeadDetailsRecord, LeadListing } from '@orl/domain/lead/Lead';
import type { SearchPreferences } from '@orl/domain/lead/SearchPreferences';
import { Analytics } from './Analytics';
import type { EventDescription } from './parameters/EventDescription';
import type { Listing, TierOption } from './parameters/Listing';

const { event, eventAction, eventCategory, eventLabel, eventSource } = AnalyticsString;
type Label = keyof typeof eventLabel;
type Source = keyof typeof eventSource;
type Step = 'intent' | 'success';

interface Upgrade {
  listing: Listing;
  gaLabel?: string;
  upgradeOptions?: TierOption[];
}

const productLabel = ({ listingProduct }: Listing) =>
  t(Number(listingProduct?.code) === referenceData.productCodes.featured ? 'feature' : 'premium');

const upgrade =
  (step: Step, source: Source) =>
  ({ listing, gaLabel = productLabel(listing), upgradeOptions }: Upgrade) =>
    Analytics.logEvent(
      event.automateUpgrade,
      {
        eventCategory: eventCategory.autoUpgrade,
        eventAction: eventAction[step],
        eventLabel: gaLabel,
        eventSource: eventSource[source],
        listing,
      },
      upgradeOptions,
    );

const cancelUpgrade =
  (step: Step, source: Source) =>
  ({ listing }: { listing: Listing }) =>
    Analytics.logEvent(event.automateUpgrade, {
      eventCategory: eventCategory.cancelAutoUpgrade,
      eventAction: eventAction[step],
      eventLabel: eventLabel.onlineListing,
      eventSource: eventSource[source],
      listing,
    });

interface NewListing {
  listing: Listing;
  gaEventLabel: string;
}
const upgradeNew =
  (step: Step) =>
  ({ listing, gaEventLabel }: NewListing) =>
    upgrade(step, 'createListing')({ listing, gaLabel: gaEventLabel });

/** The kinds of steps in the leads. */
const kinds = {
  navigation: [event.navigationLead, eventCategory.navigation, eventAction.navigation],
  filter: [event.filterLead, eventCategory.filterLead, eventAction.filter],
  search: [event.searchLead, eventCategory.searchLead, eventAction.search],
} as const;

function logLeads(kind: keyof typeof kinds, label: Label, details?: EventDescription) {
  const [name, category, action] = kinds[kind];
  Analytics.logEvent(name, {
    eventCategory: category,
    eventAction: action,
    eventLabel: eventLabel[label],
    eventSource: eventSource.leadManagement,
    ...details,
  });
}

interface Search {
  searchPreferences: SearchPreferences;
  filterParams?: FilterParams;
}
const logSearch =
  (kind: 'filter' | 'search', label: Label) =>
  ({ searchPreferences, filterParams }: Search) =>
    logLeads(kind, label, { leadFilterSearch: { ...searchPreferences, ...filterParams } });

const logLead =
  (label: Label) =>
  ({ leadDetails }: { leadDetails: LeadDetailsRecord }) =>
    logLeads('navigation', label, {
      listing: leadDetails.listingDetail,
      leadQuality: leadDetails.insights?.qualityType,
      enquirer: leadDetails.enquirer,
      leadDetails,
    });

/** The steps of an agent that the brand's analytics know by name. */
export const Tracking = {
  createListingAutoUpgradeIntentTrack: upgradeNew('intent'),
  createListingAutoUpgradeSuccessTrack: upgradeNew('success'),
  listingDetailsAutoUpgradeIntentTrack: upgrade('intent', 'listingDetails'),
  listingDetailsAutoUpgradeSuccessTrack: upgrade('success', 'listingDetails'),
  listingDetailsCancelAutoUpgradeIntentTrack: cancelUpgrade('intent', 'listingDetails'),
  listingDetailsCancelAutoUpgradeSuccessTrack: cancelUpgrade('success', 'listingDetails'),
  listingsAutoUpgradeIntentTrack: upgrade('intent', 'myListings'),
  listingsAutoUpgradeSuccessTrack: upgrade('success', 'myListings'),
  listingsCancelAutoUpgradeIntentTrack: cancelUpgrade('intent', 'myListings'),
  listingsCancelAutoUpgradeSuccessTrack: cancelUpgrade('success', 'myListings'),
  filterSelectedAutoUpgradeTrack: () =>
    Analytics.logEvent(event.filter, {
      eventCategory: eventCategory.searchListing,
      eventAction: eventAction.filter,
      eventLabel: eventLabel.filterAutoUpgrade,
      eventSource: eventSource.myListings,
    }),

  onBackToLeadManagementTrack: () => logLeads('navigation', 'onClickBackLead'),
  clickUnreadToggleTrack: (isOn: boolean) =>
    logLeads('navigation', isOn ? 'onClickUnreadToggleOn' : 'onClickUnreadToggleOff'),
  onClickFilterTrack: logSearch('filter', 'onClickFilter'),
  removeLeadFilterTrack: logSearch('filter', 'removeAllLeadFilter'),
  removeKeywordTrack: logSearch('search', 'removeKeyword'),
  autoSuggestTrack: (
    searchPreferences: SearchPreferences,
    filterParams: FilterParams,
    suggestion: LeadListing | Enquirer,
  ) =>
    logLeads('search', 'autoSuggestKeyword', {
      leadFilterSearch: { ...searchPreferences, ...filterParams, ...suggestion },
      ...('id' in suggestion ? { listing: suggestion } : { enquirer: suggestion }),
    }),
  clickLeadDetailsTrack: logLead('onClickLeadDetails'),
  clickViewListingTrack: logLead('onClickViewListing'),
  whatsappTrack: logLead('whatsapp'),
  emailTrack: logLead('email'),
  callTrack: logLead('call'),
  viewMoreTrack: () => logLeads('navigation', 'viewMore'),
  clickFeedbackTrack: () => logLeads('navigation', 'onClickFeedback'),
};
