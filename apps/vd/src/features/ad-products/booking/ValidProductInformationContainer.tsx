import { useLocalize } from '@vd/base/locale/useLocalize';
import { getSevenDaysFromNow, toHumanReadableDate } from '@vd/base/utilities/dates/dateWithTime';
import { creditText } from '@vd/base/utilities/text/creditText';
import type { AdProduct } from '@vd/domain/listing/ad-products/AdProduct';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import {
  getCreditsRequired,
  getDiscountPercentage,
  getProductDiscountUntil,
  getProductOriginalCharge,
} from '@vd/domain/listing/products/prices';
import { getProductTextKey } from '@vd/domain/listing/products/productConfig';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { useRemoteConfig } from '@vd/domain/remote-config/useRemoteConfig';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { memo } from 'react';
import { View } from 'react-native';
import { ValidItemDetail, type ValidItemDetailProps } from './ValidItemDetail';

const { Calendar, Clock, DoubleCircle } = IconDeskora.icons;
const days = 7;

interface Props {
  /** With the renewal that the agent has chosen. */
  product: AdProduct;
  listing: ManagedListing;
  /** The price is being read again. */
  isCreditIndicatorRunning: boolean;
}

/** What a product would cost and how long it would run; or, once it runs, what it has cost. */
export const ValidProductInformationContainer = memo(
  ({ product, listing, isCreditIndicatorRunning }: Props) => {
    const { validProduct: styles } = useAdProductStyles();
    const { formatMessage, locale } = useLocalize();
    const { getAdProductsDiscountTicker } = useRemoteConfig();
    const { charges, discountEndDates, dates } = listing;
    const key = `ad_product.${getProductTextKey(product.productType)}`;
    const text = (id: string, value?: number | string) =>
      formatMessage({ id }, value === undefined ? undefined : { value });
    const credits = (id: string, amount?: number | null) =>
      text(id, creditText(amount ?? 0, formatMessage));
    const hours = text('hours');

    const getInactiveAdproductEndDate = (): ValidItemDetailProps => ({
      id: 'valid-item-details-inactive-ad-product-end-date',
      iconName: Calendar,
      titleLeft: text(`${key}.inactive.end.date.label`),
      titleRight: getSevenDaysFromNow(locale, 'DD MMM YYYY, HH:mm', hours),
      showLite: true,
    });

    const getCreditHistory = (): ValidItemDetailProps => ({
      id: 'valid-item-details-credit-history',
      iconName: DoubleCircle,
      titleLeft: text(`${key}.active.credits.used.so.far.label`),
      titleRight: credits(`${key}.active.credits.used.so.far.value`, product.creditsCharged),
      showLite: true,
    });

    const getRenewalPlan = (): ValidItemDetailProps => ({
      id: 'valid-item-details-renewal-plan',
      iconName: Calendar,
      titleLeft: text(`${key}.common.duration.label`),
      titleRight: text(`${key}.common.renewal.plan.value`, days),
      showLite: true,
    });

    const getDefaultDurationOfAdProduct = (): ValidItemDetailProps => ({
      id: 'valid-item-details-default-duration-of-ad-product',
      iconName: Clock,
      titleLeft: text(`${key}.common.duration.label`),
      titleRight: text('ad_product.common.inactive.default.duration.value', days),
      showLite: true,
    });

    const getListingExpiry = (format: string): ValidItemDetailProps => ({
      id: 'valid-item-details-listing-expiry',
      iconName: Calendar,
      titleLeft: text('ad_product.common.active.common.listing.expiry.label'),
      titleRight: String(toHumanReadableDate(dates?.expiry?.unix, locale, format, hours) || ''),
    });

    const getCreditsRequiredForInactiveProduct = (): ValidItemDetailProps => ({
      id: 'valid-item-details-credits-required-for-inactive-product',
      iconName: DoubleCircle,
      titleLeft: text('ad_product.common.inactive.auto.credits.label'),
      titleRight: credits(
        'ad_product.common.inactive.credits.value',
        getCreditsRequired(listing, product),
      ),
      isDataLoading: isCreditIndicatorRunning,
      originalActivationCharge: getProductOriginalCharge(charges, product),
      discount: getDiscountPercentage(charges, product),
      discountUntil: getAdProductsDiscountTicker()
        ? getProductDiscountUntil(discountEndDates, product)
        : undefined,
    });

    const duration = product.isAuto ? getRenewalPlan() : getDefaultDurationOfAdProduct();
    const lines = product.isActive
      ? [getCreditHistory(), duration, getListingExpiry('DD MMM YYYY')]
      : [getInactiveAdproductEndDate(), duration, getCreditsRequiredForInactiveProduct()];

    return (
      <View style={styles.information}>
        {lines.map((line) => !!line.titleRight && <ValidItemDetail key={line.id} {...line} />)}
      </View>
    );
  },
);
ValidProductInformationContainer.displayName = 'ValidProductInformationContainer';
