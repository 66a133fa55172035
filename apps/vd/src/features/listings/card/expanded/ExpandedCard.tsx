import {
  PROMOTED_LISTING_ACTIVE_CAMPAIGN,
  PROMOTED_LISTING_EDIT_CAMPAIGN,
} from '@vd/shell/constants/routes';
import { useStore } from '@vd/shell/hooks';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { AiVideoButton } from '../ai-video/AiVideoButton';
import type { CardContext } from '../CardContext';
import { AdProductExpiry } from '../expiry/AdProductExpiry';
import { isActive } from '../facts/listingStates';
import { InfoBlock } from '../info/InfoBlock';
import { DiscountVisibilityPrompt } from '../products/DiscountVisibilityPrompt';
import { ListCardPriceChanges } from '../products/ListCardPriceChanges';
import { PromoteBlock } from '../promotions/PromoteBlock';
import { useIsPromotable } from '../promotions/useIsPromotable';
import { usePromotions } from '../promotions/usePromotions';
import { useCardStyles } from '../styles';
import { TooltipBlock } from '../tips/TooltipBlock';
import { useFlags } from '../useFlags';
import { ListCardExpanded } from './ListCardExpanded';
import { ListCardExpandedNew } from './ListCardExpandedNew';

/** What an open card shows below: paid products, what has ended, and the facts. */
export const ExpandedCard = observer(({ card }: { card: CardContext }) => {
  const { data: flags } = useStore().features;
  const { listingCardExpanded: styles } = useCardStyles();
  const { item } = card;
  const { showNewPerformanceFlow } = useFlags(card);
  const isLive = isActive(item);
  const isPromotable = useIsPromotable(item) && isLive;
  const status = usePromotions().selectedCampaignsStatusById[item.id];

  const openPromotion = () =>
    status?.active
      ? NavigationService.navigate(PROMOTED_LISTING_ACTIVE_CAMPAIGN, { listingId: item.id })
      : NavigationService.navigate(PROMOTED_LISTING_EDIT_CAMPAIGN, { listing: item });
  const promoteBlock = isPromotable && (
    <PromoteBlock id="listing-card-promote-block" data={status} onPress={openPromotion} />
  );
  const Products = showNewPerformanceFlow ? ListCardExpandedNew : ListCardExpanded;

  return (
    <View style={styles.container}>
      {isLive && (
        <>
          {!!flags['lmv2-show-ai-video'] && !!item.aiGeneratedVideo && (
            <AiVideoButton listing={item} />
          )}
          <DiscountVisibilityPrompt
            charges={item.charges}
            products={item.products}
            discountEndDates={item.discountEndDates}
          />
          <Products card={card} promoteBlock={promoteBlock || undefined} />
          {!flags['lmv2-price-change-icon'] && <ListCardPriceChanges listing={item} />}
          <AdProductExpiry id="listing-card" listing={item} />
        </>
      )}
      <TooltipBlock item={item} promoted={!!status?.active} />
      <InfoBlock id="listing-card" item={item} />
    </View>
  );
});
ExpandedCard.displayName = 'ExpandedCard';
