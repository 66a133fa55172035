/*
 * Returns two purchase actions that share one course: show a loader on the store's overlay, buy,
 * then either report the failure or show the success, refresh what has changed and tell the caller
 * after a pause. Each action supplies only its own way to buy, its text, its icon and its refresh.
 * The overlay lives on upsellService, where UpsellOffer reads it to ignore presses while it is
 * visible. After the purchase and again after the pause, the work goes on only if the agent is
 * still the one who started it.
 */
import { AgentScope } from '@core/lifecycle';
import type { TesselIcon } from '@tessel/icons';
import { NOOP } from '@vd/base/constants/defaults';
import { ProductTypes } from '@vd/base/constants/productCodes';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useSingleRun } from '@vd/base/hooks/useSingleRun';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { promotedListingServiceOf } from '@vd/domain/campaigns/promotedListingServiceOf';
import { getOrigin } from '@vd/domain/listing/facts/getOrigin';
import { INITIAL_OVERLAY_STATE } from '@vd/domain/listing/products/upsellConstants';
import { useRefreshAfterPurchase } from '@vd/domain/listing/products/useRefreshAfterPurchase';
import { useStore } from '@vd/domain/useStore';
import { Flash } from '@vd/kit/artwork/products/Flash';
import { PromoteListingIcon } from '@vd/kit/artwork/products/PromoteListingIcon';

/** How long the agent reads that it worked, in milliseconds. */
const successTime = 1200;

interface Purchase {
  /** Celebrates it. */
  animationCallback?: () => void;
  /** The agent has read that it worked. */
  success: () => void;
}

interface Product {
  /** Hands on the key of the text that says why it has failed, if there is one. */
  buy: (onFailure: (reason?: string) => void) => Promise<boolean>;
  doneId: string;
  icon: TesselIcon;
  refresh: () => void;
}

/** Buys what a listing is offered. Its caller observes the stores. */
export function useConfirmationAction({ listingId }: { listingId: number }) {
  const store = useStore();
  const { listingPrices, listings, upsellService } = store;
  const promotions = promotedListingServiceOf(store);
  const { formatMessage } = useLocalize();
  const { tellFailure } = useOutcomes();
  const { refreshCredits } = useRefreshAfterPurchase();
  const once = useSingleRun();
  // Taken at render, so a price renewed after a refusal is charged only once the caller has
  // rendered again.
  const { adCreditPrice, promotedConfig } = upsellService.upsellContent;
  const text = (id: string) => formatMessage({ id });

  const purchase = (
    { buy, doneId, icon, refresh }: Product,
    { animationCallback, success }: Purchase,
  ) =>
    once(async () => {
      // Taken before the purchase starts, so that the checks after each wait compare with the
      // agent who began it.
      const isSameAgent = AgentScope.watch();
      const show = (overlay: Partial<typeof INITIAL_OVERLAY_STATE>) => {
        // Built from the initial state each time, so the loader flag and message of an earlier
        // step do not linger.
        upsellService.overlayState = { ...INITIAL_OVERLAY_STATE, ...overlay };
      };
      show({ isVisible: true, isLoader: true, message: text('upsell.working') });
      let reason = 'generic.error.msg';
      // A call without a reason keeps the current one, which is the generic text unless an earlier
      // call has replaced it.
      const isBought = await buy((known = reason) => {
        reason = known;
      });
      if (!isSameAgent()) return;
      if (!isBought) {
        show({ animated: true });
        tellFailure(undefined, reason);
        return;
      }
      show({ isVisible: true, message: text(doneId), animated: true, icon });
      animationCallback?.();
      refreshCredits();
      listingPrices.prices(listingId);
      refresh();
      listings.fetchListing({ fetchNew: true, isIndicatorHidden: true, isUpdate: true });
      // The overlay stays up for another 1200 ms. The agent is checked again because the session
      // may change meanwhile, and the counters are cleared last, so they are still there when
      // success runs.
      setTimeout(() => {
        if (!isSameAgent()) return;
        upsellService.overlayState = { ...upsellService.overlayState, isVisible: false };
        success();
        upsellService.clearTrackingCounter();
      }, successTime);
    });

  return {
    activateZippon: (outcome: Purchase) =>
      purchase(
        {
          buy: (onFailure) =>
            listingPrices.activateAdProduct({
              listingId,
              productType: ProductTypes.Zippon,
              charge: adCreditPrice,
              isAuto: false,
              origin: getOrigin({ isDisplayedListingFromNotification: false }),
              failureCallback(reason) {
                onFailure(reason);
                // At a price that has changed the service refuses, however often it is asked.
                listings.askListing(listingId).then(upsellService.renewPrice).catch(NOOP);
              },
            }),
          doneId: 'zippon.activated',
          icon: Flash,
          refresh: () => listings.updateListingAfterRepost(listingId, false, NOOP, NOOP, true),
        },
        outcome,
      ),

    promoteListing: (outcome: Purchase) =>
      purchase(
        {
          buy: async (onFailure) => {
            // createCampaign reports through callbacks, so this flag turns the success call into
            // the boolean that purchase expects; a campaign call that ends without it counts as a
            // failure.
            let isCreated = false;
            const onSuccess = () => {
              isCreated = true;
            };
            await promotions.createCampaign(listingId, promotedConfig, onSuccess, onFailure);
            return isCreated;
          },
          doneId: 'listing.promoted',
          icon: PromoteListingIcon,
          refresh: promotions.fetchCampaignListingStatuses,
        },
        outcome,
      ),
  };
}
