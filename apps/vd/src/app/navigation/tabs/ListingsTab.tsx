import { lazyScreen } from '@core/navigation';
import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { ListingStatusCodes } from '@vd/base/constants/listingCodes';
import { LIST } from '@vd/base/navigation/routes';
import { useStore } from '@vd/domain/useStore';
import { RouteStack } from '@vd/kit/navigation/RouteStack';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { getProductTypeCodes } from './getProductTypeCodes';

const ListScreen = lazyScreen(
  async () => (await import('@vd/features/listings/list/ListScreen')).ListScreen,
);
const ListingManagementWebView = lazyScreen(
  async () =>
    (await import('@vd/features/listings/web-management/ListingManagementWebView'))
      .ListingManagementWebView,
);

type Query = {
  status_code?: string;
  listingStatus?: string;
  products?: string | string[];
  listingId?: string;
};

interface Params {
  queryParams?: Query;
}

/** Filtered as the link asks that led here. Agents who have the list of the web see that one. */
const ListingsScreen = observer((screen: { route?: { params?: Params } }) => {
  const { features, listings, listingManagementWebview } = useStore();
  const { isLMWebviewEnabled } = listingManagementWebview;
  const query = screen.route?.params?.queryParams;
  const { status_code, listingStatus, products, listingId } = query ?? {};
  const status = status_code ?? listingStatus;
  const productType = getProductTypeCodes(products, !!features.data['unified-ad-product-app']);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the same link pressed again asks anew
  useEffect(() => {
    if (!status && !products && !listingId) return;
    listingManagementWebview.setListingFilters({
      listingStatus: status ?? ListingStatusCodes.Active,
      productType,
      listingId,
    });
  }, [listingManagementWebview, query, productType]);

  // Selecting listings hides the tabs, and ends with the list in which they were selected.
  useEffect(() => {
    if (isLMWebviewEnabled) listings.disableMultiselectMode();
  }, [isLMWebviewEnabled, listings]);

  return isLMWebviewEnabled ? <ListingManagementWebView /> : <ListScreen {...screen} />;
});

interface Props {
  route: {
    key: string;
    /** The parameters themselves lie deeper when the tab was opened with its only screen. */
    params?: Params & { params?: Params };
  };
  navigation: Pick<NavigationProp<ParamListBase>, 'getState' | 'dispatch'>;
}

/** The agent's listings. */
export function ListingsTab({ route, navigation }: Props) {
  const { listings } = useStore();
  const params = route.params?.params ?? route.params;

  useEffect(() => {
    if (!params?.queryParams) listings.leaveLink();
  }, [listings, params]);

  // The stack by itself heeds those alone with which it was first opened.
  useEffect(() => {
    const stack = navigation.getState().routes.find(({ key }) => key === route.key)?.state;
    if (!stack?.key || !params) return;
    navigation.dispatch({ ...CommonActions.navigate(LIST, params), target: stack.key });
  }, [navigation, route.key, params]);

  return (
    <RouteStack
      initialRouteName={LIST}
      routes={{ [LIST]: { screen: ListingsScreen, initialParams: params } }}
    />
  );
}
