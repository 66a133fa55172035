import { Config } from '@core/env';
import { useIsLate } from '@core/lifecycle';
import { useNoticesAbove } from '@core/notices';
import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';
import type { IconName } from '@vd/base/constants/Icons';
import { type ProductKey, ProductKeys, ProductTypes } from '@vd/base/constants/productCodes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { BUY_AD_CREDITS } from '@vd/base/navigation/routes';
import { isoDateStringToHumanReadableDate } from '@vd/base/utilities/dates/dateWithTime';
import { formatISODateForCurrentLocale } from '@vd/base/utilities/dates/formatISODateForCurrentLocale';
import { isInAppPurchaseEnabled } from '@vd/base/utilities/isInAppPurchaseEnabled';
import { numberWithCommas } from '@vd/base/utilities/numbers';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import type { AdProduct } from '@vd/domain/listing/ad-products/AdProduct';
import {
  getIsCommercialLumenoSunsetBookingDisabled,
  getIsLumenoSunsetAutoButtonToggleDisabled,
} from '@vd/domain/listing/ad-products/lumenoSunset';
import { ListingHead } from '@vd/domain/listing/header/ListingHead';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { getKnownBalance } from '@vd/domain/listing/products/getKnownBalance';
import {
  getProductByKey,
  getProductNameId,
  getProductTextKey,
} from '@vd/domain/listing/products/productConfig';
import { getIsProductAuto } from '@vd/domain/listing/products/productStates';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { SwitchToggle } from '@vd/kit/SwitchToggle';
import { Text } from '@vd/kit/text/Text';
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ProductIntroduction } from '../introductions/ProductIntroduction';
import { CommercialLumenoSunsetWarning } from '../lumeno/CommercialLumenoSunsetWarning';
import { LumenoSunsetWarning } from '../lumeno/LumenoSunsetWarning';
import { type ProductBooking, useProductBooking } from './useProductBooking';
import { ValidItemDetail } from './ValidItemDetail';
import { ValidProductInformationContainer } from './ValidProductInformationContainer';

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
  const isLate = useIsLate(isBusy);
  useStayWhile(isBusy && !isLate);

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
        <ListingHead listing={listing} />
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
      {(!isActive || isLate) && (
        <Footer style={[styles.footer, { paddingBottom: 16 + bottom }]}>
          {isLate ? (
            <Text type={Text.types.BodyRegular3} role="alert">
              {formatMessage({ id: 'ad_product.late' })}
            </Text>
          ) : (
            !balanceCredit.fetchInfo.error && <Balance charge={charge} />
          )}
          {!isActive && (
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
          )}
        </Footer>
      )}
    </View>
  );
});
ValidProduct.displayName = 'ValidProduct';

const Footer = (view: ViewProps) => <View {...useNoticesAbove()} {...view} />;

/**
 * Keeps the agent here while they pay, but not for long. Where a notification calls them meanwhile, they go
 * afterwards.
 */
function useStayWhile(isBusy: boolean) {
  const navigation = useNavigation();
  const [call, setCall] = useState<NavigationAction>();
  usePreventRemove(isBusy, ({ data: { action } }) => {
    if (action.type !== 'GO_BACK' && action.type !== 'POP') setCall(action);
  });
  useEffect(() => {
    if (call && !isBusy) navigation.dispatch(call);
  }, [navigation, call, isBusy]);
}

/** What the agent has and, where that is too little, what is needed and the way to more. */
const Balance = observer(({ charge }: { charge: number }) => {
  const { balanceCredit, profile } = useStore();
  const { validProduct: styles } = useAdProductStyles();
  const { formatMessage } = useLocalize();
  const { data: credit } = balanceCredit;
  const isShort = getKnownBalance(balanceCredit) < charge;
  const { code } = profile.profileData.webUser?.accountRule ?? {};
  const left = formatMessage(
    { id: localeSingularOrMultiple('ad.credits.remaining', credit) },
    { credit: numberWithCommas(credit) },
  );
  return (
    <View style={styles.balance}>
      <Text
        id="ad-product-balance"
        type={Text.types.BodyRegular3}
        style={isShort && styles.shortBalance}
      >
        {isShort
          ? formatMessage(
              { id: 'ad_product.credits_short' },
              { left, needed: numberWithCommas(charge) },
            )
          : left}
      </Text>
      {isShort && isInAppPurchaseEnabled(code, Config.COUNTRY) && (
        <Button
          id="ad-product-top-up-cta"
          type={Button.types.Textonly}
          title={{ name: formatMessage({ id: 'ad_product.top_up' }) }}
          onPress={() => NavigationService.navigate(BUY_AD_CREDITS)}
        />
      )}
    </View>
  );
});
Balance.displayName = 'Balance';

const { Boost, Lumeno, Zippon } = ProductKeys;
const { icons } = IconDeskora;

const weaker: { key: ProductKey; iconName: IconName; title: string }[] = [
  { key: Boost, iconName: icons.ChevronUp, title: 'adproduct.boost.name' },
  { key: Lumeno, iconName: icons.Lumeno, title: 'adproduct.lumeno.name' },
  { key: Zippon, iconName: icons.ArrowDoubleToTop, title: 'adproduct.zippon.name' },
];

interface ZipponHeadsUpProps {
  listing: ManagedListing;
  /** Zippon or Zippon Pro, before it is booked. */
  product: AdProduct;
  isDataLoading: boolean;
}

/** Tells which running products the stronger one takes the place of, and what is left of them. */
function ZipponHeadsUp({ listing, product: { productType }, isDataLoading }: ZipponHeadsUpProps) {
  const { zipponHeadsUp: styles } = useAdProductStyles();
  const { formatMessage, locale } = useLocalize();
  const running = weaker.flatMap((entry) => {
    const product = getProductByKey(entry.key, listing);
    return product?.isActive && product.productType !== productType ? [{ ...entry, product }] : [];
  });
  if (running.length === 0) return null;

  const counted = (id: string, count: number, values: Record<string, string | number>) =>
    formatMessage({ id: localeSingularOrMultiple(`zippon_heads_up.${id}`, count) }, values);

  const renderActiveProduct = ({ key, iconName, title, product }: (typeof running)[number]) => {
    const source = listing.pricingInfo?.[productType]?.discountSource?.[product.productType] ?? {};
    const { value = 0, base = 0, prorate = 0 } = source;
    const days = base - prorate;
    const renewal = formatISODateForCurrentLocale(
      dayjs(product.endDate).subtract(7, 'day'),
      'DD MMM YYYY',
      locale,
    );
    return (
      <ValidItemDetail
        key={key}
        id={`${productType}-headsup-active-product-detail`}
        iconName={iconName}
        titleLeft={formatMessage({ id: title })}
        titleRight={counted('section_common_right_title', value, { value })}
        subtitle={
          product.isAuto
            ? counted('auto_product_info', days, { days, date: renewal })
            : counted('product_info', days, { days })
        }
        showLite
        isDataLoading={isDataLoading}
      />
    );
  };

  return (
    <View style={styles.container} {...injectViewId('zippon-headsup')}>
      <Text type={Text.types.BodyBold2}>{formatMessage({ id: 'zippon_heads_up.title' })}</Text>
      <Text type={Text.types.BodyRegular3}>
        {formatMessage(
          { id: 'zippon_heads_up.description' },
          { product: formatMessage({ id: getProductNameId(productType) }) },
        )}
      </Text>
      {running.map(renderActiveProduct)}
    </View>
  );
}
