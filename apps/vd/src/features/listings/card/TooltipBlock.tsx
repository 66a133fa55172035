import { Config } from '@core/env';
import { links } from '@platform/links';
import { Countries } from '@vd/base/constants/markets';
import { crossListingLearnMoreUrl, promotedListingLearnMoreUrl } from '@vd/base/endpoints/urls';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Platform } from '@vd/base/theme/Platform';
import type { AppState } from '@vd/domain/AppState';
import { type CardListing, isCrossListedListing } from '@vd/domain/listing/facts/CardListing';
import { isActive } from '@vd/domain/listing/facts/listingStates';
import { useCardStyles } from '@vd/domain/listing/header/styles';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { useStore } from '@vd/domain/useStore';
import { useState } from 'react';
import { IntroTooltipView } from '../tips/IntroTooltipView';
import { useIsPromotable } from './promotions/useIsPromotable';

interface TooltipBlockProps {
  item: ManagedListing;
  /** The listing's promotion runs. */
  promoted: boolean;
}

/** Tips on an open card, each until it is closed for good. They stay as they were at first. */
export function TooltipBlock({ item, promoted }: TooltipBlockProps) {
  const { appState, profile } = useStore();
  const { formatMessage, locale } = useLocalize();
  const { listingCard } = useCardStyles();
  const isPromotable = useIsPromotable(item);
  const [tips, setTips] = useState(() =>
    getTips(
      item,
      {
        isPromoted: promoted && isPromotable,
        hasOverlapAgent: !!profile.profileData.overlapAgent?.length,
      },
      appState,
    ),
  );

  const close = ({ flag }: Tip) => {
    appState[flag] = true;
    setTips((shown) => shown.filter((tip) => tip.flag !== flag));
  };
  const learnMore = (tip: Tip) => {
    const address = tip.learnMore(locale);
    if (address) links.open(address);
  };

  return tips.map((tip) => (
    <IntroTooltipView
      key={tip.flag}
      title={formatMessage({ id: tip.title })}
      description={formatMessage({ id: tip.description })}
      arrowPosition={Platform.SizeScale(tip.arrowPosition)}
      containerStyle={listingCard.tip}
      handleActionPress={() => learnMore(tip)}
      handleClosePress={() => close(tip)}
    />
  ));
}

interface Tip {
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
