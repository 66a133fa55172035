import { links } from '@platform/links';
import { IntroTooltipView } from '@vd/kit/intro-tooltip-view';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { Platform } from '@vd/shell/theme';
import { useState } from 'react';
import type { ManagedListing } from '../../model';
import { useIsPromotable } from '../promotions/useIsPromotable';
import { useCardStyles } from '../styles';
import { getTips, type Tip } from './getTips';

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
