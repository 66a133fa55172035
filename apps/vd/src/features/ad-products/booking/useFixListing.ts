import { ListingVersion } from '@vd/features/listings/card/listingCardConstants';
import { useConditionalNavigationToCreateListing } from '@vd/features/listings/creation/useConditionalNavigationToCreateListing';
import type { ManagedListing } from '@vd/features/listings/model';
import { EDIT_LISTING, EDIT_LISTING_TABS, EDIT_PROFILE } from '@vd/shell/constants/routes';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { NavigationService } from '@vd/shell/navigation/NavigationService';

/** Leads to the screen on which the agent mends what keeps a product from being booked. */
export function useFixListing(listing: ManagedListing, isOpenedFromEditor = false) {
  const { features } = useStore();
  const { formatMessage } = useLocalize();
  const { navigateToCreateListingV3 } = useConditionalNavigationToCreateListing();
  const { id, version, statusCode } = listing;

  return (field?: string) => {
    if (field === 'photo') {
      NavigationService.navigate(EDIT_PROFILE);
    } else if (isOpenedFromEditor) {
      NavigationService.navigate(EDIT_LISTING_TABS, { listing });
    } else if (version !== ListingVersion.V3 && !features.data['lcv2-sunset-app']) {
      NavigationService.navigate(EDIT_LISTING, { listing });
    } else {
      navigateToCreateListingV3({
        id,
        headerTitle: formatMessage({ id: 'ad_product.edit_listing' }),
        listingStatus: statusCode,
      });
    }
  };
}
