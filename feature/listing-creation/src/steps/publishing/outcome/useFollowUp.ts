import { useScreenEventTracker } from '@core/analytics';
import { succeededOr } from '@core/result';
import type { ManagedListing, ProductEligibility } from '@core/services/mobile-bff';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useAtomValue, useStore } from 'jotai';
import { watchOpening } from '../../../base/flowAtom';
import {
  backportListingManagementSyncSubject,
  backportUpsellProductsSyncSubject,
} from '../../../base/hostMessages';
import {
  fetchUpdatedListingActionAtom,
  isUpsellEligibleAfterPostAtom,
  refetchProductsAfterPostActionAtom,
} from './afterPosting';
import { useFeedbackPrompt } from './useFeedbackPrompt';

type HostRoutes = { UpsellScreen: { listing: ManagedListing } };

const nameOf = ({ product }: ProductEligibility) =>
  product === 'zippon' ? 'ZIPPON' : 'PROMOTED LISTING';

const upsellEventOf = (
  listing: ManagedListing,
  products: ProductEligibility[],
  isUpsellEligible: boolean,
) => {
  const isOffered = ({ eligible }: ProductEligibility) => isUpsellEligible && eligible;
  return {
    label: 'listing_activation_upsell',
    eventPayLoad: JSON.stringify({
      eligible_for_upsell: products.filter(isOffered).map(nameOf),
      ineligible_for_upsell: products.filter((product) => !isOffered(product)).map(nameOf),
      reason_code_zippon: null,
      reason_text_zippon: null,
      reason_code_pl: null,
      reason_text_pl: null,
    }),
    listingID: String(listing.id),
    listingType: listing.listingTypeCode || listing.typeCode,
  };
};

/** Leads out of the wizard, and has its host show what has changed. */
export function useLeave() {
  const wizard = useNavigation().getParent();
  /** False when the agent has left already, and is on another screen of the host. */
  return () => {
    backportListingManagementSyncSubject.next(undefined);
    if (!wizard?.isFocused() || !wizard.canGoBack()) return false;
    wizard.goBack();
    return true;
  };
}

/** Leads the agent on from a listing that was posted: to what else it can get, or out of the wizard. */
export function useFollowUp() {
  const store = useStore();
  const wizard = useNavigation().getParent<NavigationProp<HostRoutes>>();
  const leave = useLeave();
  const track = useScreenEventTracker();
  const askForFeedback = useFeedbackPrompt();
  // What it depends on is loaded only while somebody reads it.
  useAtomValue(isUpsellEligibleAfterPostAtom);

  return async () => {
    const isStillOpen = watchOpening(store.get);
    const eligibility = store.set(refetchProductsAfterPostActionAtom);
    const listing = succeededOr(await store.set(fetchUpdatedListingActionAtom), undefined);
    const products = listing && (await eligibility);
    if (!isStillOpen()) {
      // The wizard shows another listing by now, which stays.
      backportListingManagementSyncSubject.next(undefined);
      return;
    }
    if (!listing) {
      leave();
      return;
    }
    if (products?.status === 'success') {
      const isUpsellEligible = store.get(isUpsellEligibleAfterPostAtom);
      backportUpsellProductsSyncSubject.next(products.data ?? []);
      track(
        'listing_activation_upsell',
        upsellEventOf(listing, products.data ?? [], isUpsellEligible),
      );
      if (isUpsellEligible) {
        if (leave()) wizard?.navigate('UpsellScreen', { listing });
        return;
      }
    }
    leave();
    askForFeedback();
  };
}
