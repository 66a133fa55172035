import { ListingStatusCodes } from '@vd/shell/constants/listingCodes';
import { LIST } from '@vd/shell/constants/routes';
import { useFeatureStores } from '@vd/shell/hooks';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { lazyScreen } from '../lazyScreen';
import { RouteStack } from '../RouteStack';
import { getProductTypeCodes } from './getProductTypeCodes';

const ListScreen = lazyScreen(
  async () => (await import('@vd/features/listings/list/ListScreen')).ListScreen,
);
const ListingManagementWebView = lazyScreen(
  async () =>
    (await import('@vd/features/listings/web-management/ListingManagementWebView'))
      .ListingManagementWebView,
);

/** The list of the web, for agents who have it already. */
const ListingsScreen = observer((screen: object) =>
  useFeatureStores().listingManagementWebview?.isLMWebviewEnabled ? (
    <ListingManagementWebView />
  ) : (
    <ListScreen {...screen} />
  ),
);

interface Query {
  status_code?: string;
  listingStatus?: string;
  products?: string | string[];
  listingId?: string;
}

interface Params {
  queryParams?: Query;
  /** The parameters themselves, when the tab was opened with its only screen. */
  params?: { queryParams?: Query };
}

/** The agent's listings, filtered as the link asks that led here. */
export const ListingsTab = observer(({ route }: { route: { params?: Params } }) => {
  const { features, listingManagementWebview } = useFeatureStores();
  const params = route.params?.params ?? route.params;
  const { status_code, listingStatus, products, listingId } = params?.queryParams ?? {};
  const status = status_code ?? listingStatus;
  const productType = getProductTypeCodes(products, !!features.data['unified-ad-product-app']);

  useEffect(() => {
    if (!status && !products && !listingId) return;
    listingManagementWebview?.setListingFilters({
      listingStatus: status ?? ListingStatusCodes.Active,
      productType,
      listingId,
    });
  }, [listingManagementWebview, status, products, productType, listingId]);

  return (
    <RouteStack
      initialRouteName={LIST}
      routes={{ [LIST]: { screen: ListingsScreen, initialParams: params } }}
    />
  );
});
