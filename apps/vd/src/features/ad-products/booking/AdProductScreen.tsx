import { useLeave } from '@core/navigation';
import { getListingName } from '@core/services/getListingName';
import type { ProductType } from '@vd/base/constants/productCodes';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { EDIT_LISTING, EDIT_LISTING_TABS, EDIT_PROFILE } from '@vd/base/navigation/routes';
import { chooseEditor } from '@vd/domain/listing/creation/chooseEditor';
import { useConditionalNavigationToCreateListing } from '@vd/domain/listing/creation/useConditionalNavigationToCreateListing';
import { findProduct } from '@vd/domain/listing/facts/findProduct';
import { getListingTitle } from '@vd/domain/listing/facts/getListingTitle';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { getProductNameId } from '@vd/domain/listing/products/productConfig';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { LoadingContent } from '@vd/kit/LoadingContent';
import { ServerErrorView } from '@vd/kit/ServerErrorView';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { ValidProduct } from './ValidProduct';

interface Props {
  route: {
    params: {
      listing: ManagedListing;
      productType: ProductType;
      /** Where the agent came from. */
      isActionMadeFromPerformanceScreen?: boolean;
      isOpenedFromEditor?: boolean;
    };
  };
}

/** Books a product for a listing or, once it runs, changes its renewal. */
export const AdProductScreen = observer(({ route: { params } }: Props) => {
  const { balanceCredit, listings } = useStore();
  const { formatMessage, locale } = useLocalize();
  const { tell } = useOutcomes();
  const leave = useLeave();
  const { productType, isActionMadeFromPerformanceScreen, isOpenedFromEditor } = params;
  const listing = listings.getListingById(params.listing.id) ?? params.listing;
  const [product] = useState(() => findProduct(listing, productType) ?? { productType });
  const { state, field, validate } = useValidation(listing.id, productType, !product.isActive);

  useEffect(() => void balanceCredit.getAvailableCredit(), [balanceCredit]);

  const showBooked = () => {
    leave();
    const product = formatMessage({ id: getProductNameId(productType) });
    const name = getListingName(getListingTitle(listing, locale), listing.property);
    tell(formatMessage({ id: 'ad_product.booked' }, { product, name }));
  };

  if (state === 'asking') return <LoadingContent id="ad-product-loading" />;
  if (state === 'failed') return <ServerErrorView onPressTryAgain={validate} />;
  if (state === 'refused') {
    return (
      <RefusedProduct listing={listing} isOpenedFromEditor={isOpenedFromEditor} field={field} />
    );
  }
  return (
    <ValidProduct
      listing={listing}
      product={product}
      isActionMadeFromPerformanceScreen={isActionMadeFromPerformanceScreen}
      onSuccessActivate={showBooked}
      onFailure={leave}
    />
  );
});

interface RefusedProductProps {
  listing: ManagedListing;
  isOpenedFromEditor?: boolean;
  /** What is in the way: a field of the listing, or the photo of the agent. */
  field?: string;
}

/** Says why a product cannot be booked, and leads to where that can be changed. */
function RefusedProduct({ listing, isOpenedFromEditor, field }: RefusedProductProps) {
  const { refusedProduct: styles } = useAdProductStyles();
  const { formatMessage } = useLocalize();
  const fix = useFixListing(listing, isOpenedFromEditor);
  const reason = field === 'photo' ? 'photo' : 'listing';
  return (
    <View style={styles.container}>
      <IconDeskora name={IconDeskora.icons.WarningOutlined} style={styles.icon} />
      <Text role="heading" type={Text.types.H3}>
        {formatMessage({ id: 'ad_product.refused.title' })}
      </Text>
      <Text type={Text.types.BodyRegular2} style={styles.description}>
        {formatMessage({ id: `ad_product.refused.${reason}.description` })}
      </Text>
      <Button
        id="ad-product-error-cta"
        size={Button.sizes.Large}
        title={{ name: formatMessage({ id: `ad_product.refused.${reason}.action` }) }}
        onPress={() => fix(field)}
      />
    </View>
  );
}

/** Leads to the screen on which the agent mends what keeps a product from being booked. */
function useFixListing(listing: ManagedListing, isOpenedFromEditor = false) {
  const store = useStore();
  const { formatMessage } = useLocalize();
  const { navigateToCreateListingV3 } = useConditionalNavigationToCreateListing();
  const { id, statusCode } = listing;

  return (field?: string) => {
    if (field === 'photo') {
      NavigationService.navigate(EDIT_PROFILE);
    } else if (isOpenedFromEditor) {
      NavigationService.navigate(EDIT_LISTING_TABS, { listing });
    } else {
      chooseEditor(store, listing, {
        newer: () =>
          navigateToCreateListingV3({
            id,
            headerTitle: formatMessage({ id: 'ad_product.edit_listing' }),
            listingStatus: statusCode,
          }),
        older: () => NavigationService.navigate(EDIT_LISTING, { listing }),
      });
    }
  };
}

/** Asks whether a product can be booked for a listing. What runs already is not asked for. */
function useValidation(listingId: number, productType: ProductType, isNeeded: boolean) {
  const { adProducts } = useStore();
  const [state, setState] = useState<'asking' | 'accepted' | 'refused' | 'failed'>(
    isNeeded ? 'asking' : 'accepted',
  );

  const validate = useCallback(async () => {
    setState('asking');
    let isAnswered = false;
    await adProducts.validateAdProduct(listingId, productType, () => {
      isAnswered = true;
    });
    const errors = adProducts.data[listingId]?.[productType]?.errors ?? [];
    if (!isAnswered) setState('failed');
    else setState(errors.length > 0 ? 'refused' : 'accepted');
  }, [adProducts, listingId, productType]);

  useEffect(() => {
    if (isNeeded) validate();
  }, [isNeeded, validate]);

  const [error] = adProducts.data[listingId]?.[productType]?.errors ?? [];
  return { state, field: error?.field, validate };
}
