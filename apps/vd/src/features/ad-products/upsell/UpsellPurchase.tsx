import { Animation, type AnimationHandle } from '@platform/animation';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Feedback } from '@vd/base/animations/Feedback';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { ProductType } from '@vd/domain/listing/products/upsellConstants';
import { useLackOfCredits } from '@vd/domain/listing/products/useLackOfCredits';
import { useStore } from '@vd/domain/useStore';
import { ConfirmationModal } from '@vd/kit/ConfirmationModal';
import { injectViewId } from '@vd/kit/injectViewId';
import { observer } from 'mobx-react-lite';
import { type Ref, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FeedbackOverlay } from '../components/FeedbackOverlay';
import { useConfirmationAction } from './offer/useConfirmationAction';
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

interface ConfirmationModalContentProps {
  id?: string;
  isPromoted: boolean;
  credit: number;
  /** Whether a promotion is paid with ad credits. */
  adCreditsEnabled: boolean;
}

/** What the agent is about to spend. */
function ConfirmationModalContent({
  id,
  isPromoted,
  credit,
  adCreditsEnabled,
}: ConfirmationModalContentProps) {
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const key = `upsell.${isPromoted ? 'promote' : 'zippon'}.confirmation`;
  const isCrest = isPromoted && !adCreditsEnabled;
  const amount = formatMessage(
    { id: `${key}.2${isPromoted && adCreditsEnabled ? '.ac' : ''}` },
    { credit: isCrest ? credit.toFixed(2) : credit },
  );
  return (
    <Text
      {...injectViewId(id && `${id}-body-text`)}
      typography="body/s"
      style={{ marginBottom: spacing('x4') }}
    >
      {formatMessage({ id: `${key}.1` })}
      <Text typography="label/s">{amount}</Text>
      {isPromoted && formatMessage({ id: `${key}.3` })}
    </Text>
  );
}

/** Celebrates a purchase when its owner plays it. What lies beneath can still be touched. */
function ConfettiOverlay({ ref }: { ref?: Ref<AnimationHandle> }) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.overlay}>
      <Animation
        ref={ref}
        source={Feedback}
        autoPlay={false}
        loop={false}
        style={{ width: Math.min(width, 450), height: 250 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    bottom: 250,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
