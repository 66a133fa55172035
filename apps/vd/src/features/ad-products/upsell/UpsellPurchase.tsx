import type { AnimationHandle } from '@platform/animation';
import type { ManagedListing } from '@vd/features/listings/model';
import { ConfirmationModal } from '@vd/kit/confirmation-modal';
import { FeedbackOverlay } from '@vd/kit/feedback-overlay';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { useLackOfCredits } from '../useLackOfCredits';
import { ConfettiOverlay } from './offer/ConfettiOverlay';
import { ConfirmationModalContent } from './offer/ConfirmationModalContent';
import { useConfirmationAction } from './offer/useConfirmationAction';
import { ProductType } from './upsellConstants';
import { useUpsellEvents } from './useUpsellEvents';

interface UpsellPurchaseProps {
  listing: ManagedListing;
  product: string;
  /** The agent is asked whether to buy it. */
  isVisible: boolean;
  onClose: () => void;
  /** The agent has read that it worked. */
  onBought: () => void;
}

/** Buys a product for a new listing: the question, then how it goes, over the whole screen. */
export const UpsellPurchase = observer(
  ({ listing, product, isVisible, onClose, onBought }: UpsellPurchaseProps) => {
    const { balanceCredit, features, upsellService } = useStore();
    const { formatMessage } = useLocalize();
    const tellLackOfCredits = useLackOfCredits();
    const confetti = useRef<AnimationHandle>(null);
    const { activateZippon, promoteListing } = useConfirmationAction({ listingId: listing.id });
    const { sendPromoteDoneEvent, sendZipponDoneEvent } = useUpsellEvents(listing);

    const { overlayState, upsellContent } = upsellService;
    const adCreditsEnabled = !!features.data['promoted-listing-adcredits'];
    const isPromoted = product === ProductType.PromotedListing;
    const isCrest = isPromoted && !adCreditsEnabled;
    const credit = isPromoted ? upsellContent.promotedConfig.budget : upsellContent.adCreditPrice;

    const buy = () => {
      onClose();
      const wallet = balanceCredit[isCrest ? 'crest' : 'ad'];
      if (wallet && wallet.amount < credit) {
        tellLackOfCredits(isCrest ? 'insufficient_crest_credits' : undefined);
        return;
      }
      const purchase = isPromoted ? promoteListing : activateZippon;
      const report = isPromoted ? sendPromoteDoneEvent : sendZipponDoneEvent;
      purchase({
        animationCallback() {
          confetti.current?.play();
          report();
        },
        success: onBought,
      });
    };

    return (
      <>
        <ConfirmationModal
          id="upsell-confirmation"
          isVisible={isVisible}
          title={formatMessage({ id: `upsell.${isPromoted ? 'promote' : 'zippon'}.title` })}
          primaryLabel={formatMessage({ id: 'common.confirm' })}
          onPressPrimary={buy}
          secondaryLabel={formatMessage({ id: 'common.cancel' })}
          onPressSecondary={onClose}
          onClosePress={onClose}
        >
          <ConfirmationModalContent
            id="upsell-confirmation"
            isPromoted={isPromoted}
            credit={credit}
            adCreditsEnabled={adCreditsEnabled}
          />
        </ConfirmationModal>
        <ConfettiOverlay ref={confetti} />
        {overlayState.isVisible && (
          <FeedbackOverlay
            icon={overlayState.icon}
            text={overlayState.message}
            isLoader={overlayState.isLoader}
            animated={overlayState.animated}
          />
        )}
      </>
    );
  },
);
UpsellPurchase.displayName = 'UpsellPurchase';
