import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { ListingVersion } from '@vd/features/listings/card/listingCardConstants';
import { EDIT_LISTING, EDIT_LISTING_LOCATION, WEB_VIEW } from '@vd/shell/constants/routes';
import { editListingsV3 } from '@vd/shell/endpoints';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';

export function useListingNavigation(listingId: number) {
  const { listings, features, appState } = useStore();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { formatMessage } = useLocalize();

  const navigateToEditListing = () => {
    const listing = listings.getListingById(listingId);
    if (!listing) return;
    if (listing.version !== ListingVersion.V3 && !features.data['lcv2-sunset-app']) {
      navigation.navigate(EDIT_LISTING, { route: EDIT_LISTING_LOCATION, listing });
      return;
    }
    const host = editListingsV3(appState.locale);
    if (!host) return;
    navigation.navigate(WEB_VIEW, {
      uri: `${host}/${listing.id}`,
      headerTitle: formatMessage({ id: 'ad_product.edit_listing' }),
      pullToRefreshDisabled: true,
    });
  };
  return { navigateToEditListing };
}
