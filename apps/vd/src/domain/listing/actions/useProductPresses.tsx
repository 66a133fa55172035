import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { type ProductType, ProductTypes } from '@vd/base/constants/productCodes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import {
  AD_PRODUCT,
  AUTO_REPOST,
  AUTO_REPOST_CONFIRM,
  PACK_UPGRADE,
} from '@vd/base/navigation/routes';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import { formatISODateForCurrentLocale } from '@vd/base/utilities/dates/formatISODateForCurrentLocale';
import { ZipponProFeatureKey } from '@vd/domain/entitlements/entitlementKeys';
import {
  AnalyticsProductKey,
  getZipponProPackUpgradeScreenInfo,
} from '@vd/domain/package-upgrade/packUpgradeScreenInfo';
import { useStore } from '@vd/domain/useStore';
import { Text } from '@vd/kit/text/Text';
import dayjs from 'dayjs';
import type { AdProduct } from '../ad-products/AdProduct';
import { useRepostListingConfirmationAlert } from '../confirmations/useRepostListingConfirmationAlert';
import { isProductActive } from '../facts/findProduct';
import { getOrigin } from '../facts/getOrigin';
import { getTitleWithPrice } from '../facts/getTitleWithPrice';
import type { ManagedListing } from '../ManagedListing';
import { getAutoRepostId } from '../products/getAutoRepostId';
import { getProductCharge } from '../products/prices';
import { useAdProductsOptions } from '../products/useAdProductsOptions';
import { useRefreshAfterPurchase } from '../products/useRefreshAfterPurchase';
import { useZipponPro } from '../products/useZipponPro';
import { useAxUtils } from '../useAxUtils';
import type { CardContext } from './CardContext';
import { useProductPressAnalytics } from './useProductPressAnalytics';

const boosts: ProductType[] = [ProductTypes.Boost, ProductTypes.BoostV2];
const lumenos: ProductType[] = [ProductTypes.Lumeno, ProductTypes.RankedLumeno];

/** The product whose name explains why another cannot be booked now; none where nothing does. */
function getOutdoneProduct(listing: ManagedListing, { productType }: AdProduct) {
  if (isProductActive(listing, ProductTypes.ZipponPro)) {
    const isExplained = productType === ProductTypes.Zippon || boosts.includes(productType);
    return isExplained ? productType : undefined;
  }
  if (!isProductActive(listing, ProductTypes.Zippon)) return undefined;
  if (boosts.includes(productType)) return ProductTypes.Boost;
  return lumenos.includes(productType) ? ProductTypes.Lumeno : undefined;
}

/** What a press on a paid product of a card does. */
export function useProductPresses() {
  const { listings, appState, adProducts, entitlementEngine } = useStore();
  const alertDialog = useAlertDialog();
  const { formatMessage, locale } = useLocalize();
  const { fetchAxData } = useAxUtils();
  const { repost } = useAdProductsOptions();
  const repostConfirmation = useRepostListingConfirmationAlert();
  const analytics = useProductPressAnalytics();
  const { isZipponProAllowed } = useZipponPro();
  const { refreshRanks } = useRefreshAfterPurchase();

  const explain = (title: string, description: string, button = 'common.ok', isWarning = false) =>
    alertDialog.show({
      title,
      description,
      buttons: [{ text: formatMessage({ id: button }) }],
      configs: {
        description: { isWarningIconVisible: isWarning },
        buttons: { isNotUppercase: true },
      },
    });

  const onConfirm = (listing: ManagedListing, charge: number, removeAfterRepost: boolean) => {
    if (appState.isLoading) return;
    analytics.sendRepostConfirmed(listing);
    return repost({ listing, charge, origin: getOrigin(listings) }, removeAfterRepost, () => {
      fetchAxData();
      refreshRanks();
    });
  };

  const handleNotificationSwitchToggle = (product: AdProduct, listing: ManagedListing) => {
    const { productType, productNotificationStatus: isOn } = product;
    analytics.sendNotificationSwitch(listing, !isOn);
    return adProducts.toggleAdProductNotifications(
      { productType, listingId: listing.id, toggleValue: !isOn },
      () => {
        // The list may have been read again meanwhile, or show other listings.
        const latest = listings.getListingById(listing.id);
        if (!latest) return;
        const productNotificationStatus = {
          ...latest.productNotificationStatus,
          [productType]: !isOn,
        };
        listings.updateListing(latest, false, { productNotificationStatus });
      },
    );
  };

  const showNoSlots = (product: AdProduct, listing: ManagedListing) => {
    const isOn = !!product.productNotificationStatus;
    alertDialog.show({
      title: formatMessage({ id: 'listings.no_slots.title' }),
      description: formatMessage({
        id: isOn ? 'listings.no_slots.description_on' : 'listings.no_slots.description',
      }),
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }) },
        {
          text: formatMessage({ id: isOn ? 'listings.no_slots.turn_off' : 'zippon-pro.notify_me' }),
          onPress: () => handleNotificationSwitchToggle(product, listing),
        },
      ],
      configs: { buttons: { isNotUppercase: true } },
    });
  };

  const openBooking = (listing: ManagedListing, { productType }: AdProduct) =>
    NavigationService.navigate(AD_PRODUCT, { listing, productType });

  /** A plan is made first; one that there is, is shown with what it costs. */
  const openAutoRepost = (listing: ManagedListing) => {
    if (getAutoRepostId(listing) === undefined) {
      NavigationService.navigate(AUTO_REPOST, { listing });
    } else {
      const headerTitle = formatMessage({ id: 'auto_repost.header_title_summary' });
      NavigationService.navigate(AUTO_REPOST_CONFIRM, { listing, headerTitle });
    }
  };

  const openZipponPro = (product: AdProduct, listing: ManagedListing) => {
    if (!isZipponProAllowed) {
      const screen = getZipponProPackUpgradeScreenInfo(
        formatMessage,
        ZipponProFeatureKey.Access,
        AnalyticsProductKey.ZipponPro,
        entitlementEngine.accountManagerInfo,
      );
      NavigationService.navigate(PACK_UPGRADE, screen);
    } else if (product.slotsLeft === 0 && !product.isActive) {
      showNoSlots(product, listing);
    } else {
      openBooking(listing, product);
    }
  };

  return {
    onConfirm,
    handleNotificationSwitchToggle,

    handleProductPress(
      { item, headerTitle }: CardContext,
      product: AdProduct,
      removeAfterRepost = false,
    ) {
      analytics.sendProductPress(item, product);
      if (product.productType === ProductTypes.Repost) {
        const credits = getProductCharge(item.charges, product) ?? 0;
        repostConfirmation.show({
          credits,
          extraData: (
            <Text type={Text.types.ParaBold1} style={{ marginBottom: 8 }}>
              {getTitleWithPrice(headerTitle, item)}
            </Text>
          ),
          onConfirm: () => onConfirm(item, credits, removeAfterRepost),
        });
      } else if (product.productType === ProductTypes.AutoRepost) {
        openAutoRepost(item);
      } else if (product.productType === ProductTypes.ZipponPro) {
        openZipponPro(product, item);
      } else {
        openBooking(item, product);
      }
    },

    onDisabledProductPress({ item }: CardContext, product: AdProduct) {
      const { productType, isDisabled } = product;
      if (isDisabled) {
        const outdone = getOutdoneProduct(item, product);
        if (!outdone) return;
        const description = `ad_product.disabled.product.warning.description.${outdone}`;
        explain(
          formatMessage({ id: 'ad_product.disabled.product.warning.title' }),
          formatMessage({ id: description }),
          'common.got_it',
          true,
        );
      } else if (productType === ProductTypes.Repost) {
        explain(
          formatMessage({ id: 'alert.listing_select.warning.title' }),
          formatMessage({ id: 'alert.listing_select.warning.caption' }),
        );
      } else if (productType !== ProductTypes.Lumeno) {
        const isThai = Config.COUNTRY === Countries.Th;
        const isPaid = isThai && (getProductCharge(item.charges, product) ?? 0) > 0;
        const key = isPaid ? 'listings.paid_repost_not_allowed_' : 'listings.repost_not_allowed_';
        const next = dayjs(item.repostStatus?.next);
        const format = isThai ? 'D MMM YYYY, HH:mm' : 'D MMM YYYY, hh:mm A';
        explain(
          formatMessage({ id: `${key}title` }),
          formatMessage(
            { id: `${key}description` },
            {
              weekday: next.locale(locale).format('dddd'),
              date: formatISODateForCurrentLocale(next, format, locale),
            },
          ),
        );
      }
    },
  };
}
