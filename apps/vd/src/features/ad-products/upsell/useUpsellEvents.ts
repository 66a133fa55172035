import { eventPayLoad } from '@vd/domain/analytics/eventPayLoad';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import {
  UPSELL_DONE_END,
  UPSELL_DONE_PROMOTE_NOW,
  UPSELL_DONE_ZIPPON_NOW,
  UPSELL_PL_PROMOTE_NOW,
  UPSELL_PL_REGULAR_CHOSEN,
  UPSELL_ZIPPON_REGULAR_CHOSEN,
  UPSELL_ZIPPON_ZIPPON_NOW,
} from '@vd/domain/listing/products/events';
import { ProductType, UpsellFeedback } from '@vd/domain/listing/products/upsellConstants';
import { useStore } from '@vd/domain/useStore';

const ZIPPON = 'ZIPPON';
const PROMOTED_LISTING = 'PROMOTED LISTING';
const REGULAR = 'REGULAR';

const products = new Map<string, string>([
  [ProductType.Zippon, ZIPPON],
  [ProductType.PromotedListing, PROMOTED_LISTING],
]);

/** Reports what an agent was offered for a new listing, and chose. */
export function useUpsellEvents(listing: ManagedListing) {
  const { balanceCredit, upsellService } = useStore();
  const { upsellAnalytics } = useAnalytics();

  const send = (event: string, details: object) =>
    upsellAnalytics.sendAnalytics(
      {
        ...eventPayLoad({
          listing_id: listing.id,
          listing_type: listing.typeCode,
          property_type: listing.property?.typeCode,
          ...details,
        }),
        listingID: String(listing.id),
        listingType: listing.typeCode,
      },
      event,
    );

  // Read when an event is sent: the agent goes on pressing until then.
  const zippon = () => {
    const { adCreditPrice, zipponMultiplier } = upsellService.upsellContent;
    return {
      multiplier_type: zipponMultiplier.multiplierType.toUpperCase(),
      multiplier_value: zipponMultiplier.value,
      credit_type: 'AD CREDIT',
      credit_value: adCreditPrice,
      credit_remain: balanceCredit.ad?.amount ?? 0,
    };
  };
  const promotion = () => {
    const { promotedConfig, promotedMultiplier } = upsellService.upsellContent;
    return {
      multiplier_type: promotedMultiplier.multiplierType.toUpperCase(),
      multiplier_value: promotedMultiplier.value,
      credit_type: 'CREST CREDIT',
      credit_value: promotedConfig.budget,
      credit_remain: balanceCredit.crest?.amount ?? 0,
    };
  };
  const clicks = () => ({
    click_upsell: upsellService.trackUpsellClick,
    click_regular: upsellService.trackRegularClick,
  });

  return {
    sendZipponChoiceEvent: (isZippon: boolean) =>
      send(isZippon ? UPSELL_ZIPPON_ZIPPON_NOW : UPSELL_ZIPPON_REGULAR_CHOSEN, {
        ...zippon(),
        listing_rank_regular: upsellService.upsellContent.listingRanking,
        ...clicks(),
        final_product: isZippon ? ZIPPON : REGULAR,
      }),

    sendPromoteChoiceEvent: (isPromote: boolean) =>
      send(isPromote ? UPSELL_PL_PROMOTE_NOW : UPSELL_PL_REGULAR_CHOSEN, {
        ...promotion(),
        ...clicks(),
        click_info: upsellService.trackPromoteInfoClick,
        final_product: isPromote ? PROMOTED_LISTING : REGULAR,
      }),

    sendZipponDoneEvent: () => send(UPSELL_DONE_ZIPPON_NOW, { ...zippon(), final_product: ZIPPON }),

    sendPromoteDoneEvent: () =>
      send(UPSELL_DONE_PROMOTE_NOW, { ...promotion(), final_product: PROMOTED_LISTING }),

    sendUpsellEndEvent: (
      activeProducts: readonly string[] = [],
      upsellFeedback: UpsellFeedback = UpsellFeedback.None,
    ) => {
      const { adCreditPrice, promotedConfig } = upsellService.upsellContent;
      send(UPSELL_DONE_END, {
        ad_credit: adCreditPrice,
        crest_credits: promotedConfig.budget,
        final_product: activeProducts.map((product) => products.get(product) ?? product),
        agent_experience: upsellFeedback.toUpperCase(),
      });
    },
  };
}
