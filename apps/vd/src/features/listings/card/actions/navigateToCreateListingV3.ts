import { pathOf } from '@core/http';
import { ListingCreationSteps, ListingStatusCodes } from '@vd/shell/constants/listingCodes';
import { LISTING_CREATION, MODAL_WEB_VIEW } from '@vd/shell/constants/routes';
import { editListingsV3 } from '@vd/shell/endpoints';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import type { AppStore } from '@vd/state/AppStore';

interface Edited {
  id: number;
  headerTitle: string;
  listingStatus?: string;
}

/** Opens the newer editor for a listing: the app's own or, without the switch, its web page. */
export function navigateToCreateListingV3(
  { features, appState }: AppStore,
  { id, headerTitle, listingStatus }: Edited,
) {
  const isDraft = listingStatus === ListingStatusCodes.Draft;
  if (features.data['lcv3-native']) {
    NavigationService.navigate(LISTING_CREATION, {
      id,
      screen: isDraft ? ListingCreationSteps.Gallery : ListingCreationSteps.Details,
      unifiedAdProductAppEnabled: !!features.data['unified-ad-product-app'],
      nkvPackageAppEnabled: !!features.data['nkv-package-app'],
      autoFillWithAiV2Enabled: !!features.data['lcv3-auto-fill-with-ai-v2'],
    });
    return;
  }
  const step = listingStatus && (isDraft ? '#gallery' : '#unit-details');
  NavigationService.navigate(MODAL_WEB_VIEW, {
    headerTitle,
    isRemoveHeader: true,
    pullToRefreshDisabled: true,
    uri: `${editListingsV3(appState.locale)}${pathOf`/${id}`}${step ?? ''}`,
  });
}
