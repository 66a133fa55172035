import { Config } from '@core/env';
import { Countries } from '@vd/shell/constants/markets';
import { crossListingLearnMoreUrl, promotedListingLearnMoreUrl } from '@vd/shell/endpoints';
import type { AppState } from '@vd/state/AppState';
import { type CardListing, isCrossListedListing } from '../facts/CardListing';
import { isActive } from '../facts/listingStates';

export interface Tip {
  /** Of the app's state: the agent has closed the tip. */
  flag: 'hasTipForPromoteShown' | 'hasTipForCrossListedShown';
  title: string;
  description: string;
  learnMore: (locale?: string) => string | undefined;
  /** Of the arrow, from the left. */
  arrowPosition: number;
}

const promoteTip: Tip = {
  flag: 'hasTipForPromoteShown',
  title: 'promote_listing.promote_alert_title',
  description: 'promote_listing.promote_alert_description',
  learnMore: promotedListingLearnMoreUrl,
  arrowPosition: 40,
};

const crossListedTip: Tip = {
  flag: 'hasTipForCrossListedShown',
  title: 'cross_listing.alert_title',
  description: 'cross_listing.alert_description',
  learnMore: crossListingLearnMoreUrl,
  arrowPosition: 10,
};

interface Eligibility {
  /** The agent may promote the listing, and does. */
  isPromoted: boolean;
  /** The agent works on both portals of Malaysia. */
  hasOverlapAgent: boolean;
}

/** What an open card has to tell that the agent has not been told yet. */
export function getTips(
  listing: CardListing,
  { isPromoted, hasOverlapAgent }: Eligibility,
  appState: Pick<AppState, Tip['flag']>,
) {
  const isCrossListed =
    Config.COUNTRY === Countries.My &&
    hasOverlapAgent &&
    isCrossListedListing(listing) &&
    isActive(listing);
  return [isPromoted && promoteTip, isCrossListed && crossListedTip].filter(
    (tip): tip is Tip => !!tip && !appState[tip.flag],
  );
}
