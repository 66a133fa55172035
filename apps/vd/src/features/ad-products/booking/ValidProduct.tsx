import { usePreventRemove } from '@react-navigation/native';
import { getIsProductAuto } from '@vd/features/listings/card/products/productStates';
import {
  getIsCommercialLumenoSunsetBookingDisabled,
  getIsLumenoSunsetAutoButtonToggleDisabled,
} from '@vd/features/listings/model';
import { Button } from '@vd/kit/button';
import { SwitchToggle } from '@vd/kit/switch-toggle';
import { Text } from '@vd/kit/text';
import { NOOP } from '@vd/shell/constants/defaults';
import { ProductTypes } from '@vd/shell/constants/productCodes';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { isoDateStringToHumanReadableDate } from '@vd/shell/utilities/dates';
import { numberWithCommas } from '@vd/shell/utilities/numbers';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getProductTextKey } from '../adProducts';
import { ProductIntroduction } from '../introductions/ProductIntroduction';
import { CommercialLumenoSunsetWarning } from '../lumeno/CommercialLumenoSunsetWarning';
import { LumenoSunsetWarning } from '../lumeno/LumenoSunsetWarning';
import { useAdProductStyles } from '../styles';
import { type ProductBooking, useProductBooking } from './useProductBooking';
import { ValidProductInformationContainer } from './ValidProductInformationContainer';
import { ZipponHeadsUp } from './ZipponHeadsUp';

/** A product that the agent may book for the listing, or that runs. */
export const ValidProduct = observer((offer: ProductBooking) => {
  const { listing } = offer;
  const { adProductDetails, balanceCredit, features, listingPrices } = useStore();
  const { validProduct: styles } = useAdProductStyles();
  const { formatMessage, locale } = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const { charge, isBusy, activateAdProduct, handleSetOnAuto, ...booking } =
    useProductBooking(offer);
  const isAuto = getIsProductAuto(booking.product, listing, features.data);
  const product = { ...booking.product, isAuto };
  usePreventRemove(isBusy, NOOP);

  const { productType, isActive, endDate } = product;
  const isZippon = productType === ProductTypes.Zippon || productType === ProductTypes.ZipponPro;
  const isLoading = isBusy || listingPrices.fetchInfo.isLoading;
  const counted = (id: string, credit: number) =>
    formatMessage(
      { id: localeSingularOrMultiple(id, credit) },
      { credit: numberWithCommas(credit) },
    );
  const end = isoDateStringToHumanReadableDate(endDate, locale, 'DD MMM YYYY');
  const change = isAuto ? 'confirm' : 'cancel';

  return (
    <View style={styles.container}>
      <ScrollView contentContainerStyle={styles.content}>
        <LumenoSunsetWarning listing={listing} product={product} />
        <CommercialLumenoSunsetWarning listing={listing} product={product} />
        <View style={styles.card}>
          <ValidProductInformationContainer
            product={product}
            listing={listing}
            isCreditIndicatorRunning={listingPrices.fetchInfo.isLoading}
          />
          <View style={styles.renewal}>
            <View style={styles.renewalTexts}>
              <Text type={Text.types.BodyBold2}>
                {formatMessage({ id: 'ad_product.auto_renewal' })}
              </Text>
              {isActive && end && (
                <Text type={Text.types.Caption}>
                  {formatMessage(
                    { id: `ad_product.${getProductTextKey(productType)}.detail.${change}.auto` },
                    { time: end },
                  )}
                </Text>
              )}
            </View>
            <SwitchToggle
              id="ad-product-auto-switch"
              accessibilityLabel={formatMessage({ id: 'ad_product.auto_renewal' })}
              isOn={isAuto}
              onChangeValue={handleSetOnAuto}
              showIndicator={isLoading || adProductDetails.isLoadingSwitchButton}
              disabled={getIsLumenoSunsetAutoButtonToggleDisabled(features.data, listing, product)}
            />
          </View>
        </View>
        {isZippon && !isActive && (
          <ZipponHeadsUp
            listing={listing}
            product={product}
            isDataLoading={listingPrices.fetchInfo.isLoading}
          />
        )}
        <ProductIntroduction productType={productType} isActive={isActive} />
      </ScrollView>
      {!isActive && (
        <View style={[styles.footer, { paddingBottom: 16 + bottom }]}>
          {!balanceCredit.fetchInfo.error && (
            <Text id="ad-product-balance" type={Text.types.BodyRegular3}>
              {counted('ad.credits.remaining', balanceCredit.data)}
            </Text>
          )}
          <Button
            id="ad-product-book-cta"
            size={Button.sizes.Large}
            title={{
              name: formatMessage(
                { id: 'ad_product.book' },
                { price: counted('ad_credit', charge) },
              ),
            }}
            isLoading={isLoading}
            disabled={getIsCommercialLumenoSunsetBookingDisabled(features.data, listing, product)}
            onPress={activateAdProduct}
          />
        </View>
      )}
    </View>
  );
});
ValidProduct.displayName = 'ValidProduct';
