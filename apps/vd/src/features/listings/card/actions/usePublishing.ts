import { Config } from '@core/env';
import { useNavigation } from '@react-navigation/native';
import { NOOP } from '@vd/base/constants/defaults';
import { Countries } from '@vd/base/constants/markets';
import { ProductTypes } from '@vd/base/constants/productCodes';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { PROMOTED_LISTING_POST_LISTING_CREATION, UPSELL_SCREEN } from '@vd/base/navigation/routes';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { useUpsell } from '@vd/domain/availability';
import { usePromotions } from '@vd/domain/campaigns/usePromotions';
import type { CardContext } from '@vd/domain/listing/actions/CardContext';
import type { useProductPresses } from '@vd/domain/listing/actions/useProductPresses';
import { usePublishListingConfirmationAlert } from '@vd/domain/listing/confirmations/usePublishListingConfirmationAlert';
import { useReactivateListingConfirmationAlert } from '@vd/domain/listing/confirmations/useReactivateListingConfirmationAlert';
import { getIsPhotosOnlyMissing } from '@vd/domain/listing/facts/getIsPhotosOnlyMissing';
import { getIsResumeAction } from '@vd/domain/listing/facts/getIsResumeAction';
import { getOrigin } from '@vd/domain/listing/facts/getOrigin';
import { isDraft, isPast } from '@vd/domain/listing/facts/listingStates';
import { isTemporaryListing } from '@vd/domain/listing/isTemporaryListing';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { getRepostErrorCodesToDescription } from '@vd/domain/listing/products/getRepostErrorCodesToDescription';
import { useAxUtils } from '@vd/domain/listing/useAxUtils';
import { useStore } from '@vd/domain/useStore';
import { useRef } from 'react';
import type { useEditing } from './useEditing';

/** In milliseconds. */
const resumedDuration = 8000;
/** How long a finger may still mean the listing that has just left its place, in milliseconds. */
const movingTime = 800;

interface Options {
  refreshListing: () => void;
  editing: ReturnType<typeof useEditing>;
  products: ReturnType<typeof useProductPresses>;
}

/** Puts a draft or a past listing on the portal. */
export function usePublishing({ refreshListing, editing, products }: Options) {
  const store = useStore();
  const navigation = useNavigation();
  const promotions = usePromotions();
  const { fetchAxData } = useAxUtils();
  const upsell = useUpsell();
  const { manageListingsAnalytics } = useAnalytics();
  const { formatMessage } = useLocalize();
  const { tell, tellFailure } = useOutcomes();
  const publishConfirmation = usePublishListingConfirmationAlert();
  const reactivateConfirmation = useReactivateListingConfirmationAlert();
  const { listings, listingPrices, appState, balanceCredit, features, upsellService } = store;

  /** Offers paid products for a listing that was just published. */
  const offerProducts = async (listing: ManagedListing) => {
    await upsellService.fetchProductEligibility(`${listing.id}`);
    if (!navigation.isFocused()) return;
    const isEligible = upsell.isZipponEligible || upsell.isPromotedListingEligible;
    if (isEligible && upsell.upsellFeatureToggle.isAvailable(listing)) {
      NavigationService.navigate(UPSELL_SCREEN, { listing });
    } else if (upsell.isPromotedListingEligible) {
      NavigationService.navigate(PROMOTED_LISTING_POST_LISTING_CREATION, { listing });
    }
  };

  const showPublished = (card: CardContext, isResumed: boolean) => {
    const { item, headerTitle, setListCardExpanded } = card;
    const isSingapore = Config.COUNTRY === Countries.Sg;
    if (isSingapore) appState.showNotificationAlert = true;

    if (isSingapore && isDraft(item)) {
      const { id, statusCode } = item;
      listings.updateListingAfterRepost(id, false, offerProducts, NOOP, false, true, statusCode);
    } else if (Config.COUNTRY === Countries.Th && isPast(item) && isResumed) {
      tell(formatMessage({ id: 'listings.resume_toast_message' }), { duration: resumedDuration });
    } else if (!isSingapore) {
      const text = isPast(item) ? 'listings.success_reactivated' : 'listings.success_activated';
      tell(formatMessage({ id: text }, { listingTitle: headerTitle }));
    }
    setListCardExpanded(false);
    refreshListing();
  };

  /** When the last listing left its place, and the next one moved under the finger. */
  const movedAt = useRef(0);

  const activateAction = async (card: CardContext) => {
    const { item } = card;
    await listings.activateListing(
      { id: item.id, charge: item.charges?.activate ?? 0, origin: getOrigin(listings) },
      () => {
        manageListingsAnalytics.sendListingActivationEvent(item.id);
        balanceCredit.getAvailableCredit();
        fetchAxData();
        if (features.data['promoted-listing-package-revision']) {
          promotions.fetchCampaignListingStatuses();
        }
        showPublished(card, getIsResumeAction(item.dates?.expiry?.unix));
      },
      (status, _, reason = 'common.msg.error') => {
        tellFailure(
          status
            ? getRepostErrorCodesToDescription(status, formatMessage, item, reason)
            : undefined,
          reason,
        );
        // At a price that has changed the service refuses, however often it is asked.
        if (status) listingPrices.prices(item.id);
        // The service may have taken the credits all the same.
        else balanceCredit.getAvailableCredit();
      },
    );
    if (!listings.getListingById(item.id)) movedAt.current = Date.now();
  };

  const activateAdProduct = (card: CardContext) => {
    const { item, issues } = card;
    const credits = item.charges?.activate ?? 0;
    const onConfirm = () => activateAction(card);
    const isAsked = Config.COUNTRY === Countries.Th && credits > 0;

    if (Date.now() - movedAt.current < movingTime) return;
    if (editing.getIsLocationInvalid(item, 'activate')) return;
    if (getIsPhotosOnlyMissing(issues)) {
      editing.showRequiredMissingPhotosAlert(item);
    } else if (isPast(item) && Config.COUNTRY === Countries.My) {
      // There, a past listing comes back by a repost, and leaves the list of past ones.
      products.handleProductPress(card, { productType: ProductTypes.Repost }, true);
    } else if (isAsked && isDraft(item)) {
      publishConfirmation.show({ credits, balance: balanceCredit.data, onConfirm });
    } else if (isAsked && isPast(item)) {
      reactivateConfirmation.show({ credits, onConfirm });
    } else if (Config.COUNTRY === Countries.Sg && isTemporaryListing(item)) {
      editing.editLocationListing(item);
    } else {
      onConfirm();
    }
  };

  return { activateAdProduct, activateAction };
}
