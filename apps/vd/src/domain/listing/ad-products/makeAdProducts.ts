import { Config } from '@core/env';
import { type ProductKey, ProductTypes } from '@vd/base/constants/productCodes';
import type { FeatureFlags } from '../FeatureFlags';
import type { ManagedListing } from '../ManagedListing';
import { AD_PRODUCTS_CONFIG, getProductByKey } from '../products/productConfig';
import type { AdProduct } from './AdProduct';
import { getIsLumenoProductHidden } from './lumenoSunset';
import { mapAutoRepostToProduct } from './mapAutoRepostToProduct';

const condo = 'N';

/** The products that an active listing's card shows, running or on offer, in their order. */
export const makeAdProducts = (listing: ManagedListing, flags: FeatureFlags = {}): AdProduct[] => {
  const configs = AD_PRODUCTS_CONFIG[Config.COUNTRY];
  const productOf = (key: ProductKey): AdProduct =>
    getProductByKey(key, listing) ?? { productType: configs[key].type, isActive: false };
  const isPriced = (key: ProductKey) => listing.charges?.[key] !== undefined;

  const isZipponProActive = Boolean(productOf('zippon-pro').isActive);
  const isNewCondo = listing.property?.id === null && listing.property.typeGroup === condo;
  const hasZipponPro =
    isPriced('zippon-pro') && Boolean(flags['zippon-pro-sg']) && (isZipponProActive || !isNewCondo);
  const hasZippon =
    isPriced('zippon') && (Boolean(flags['enable-zippon-for-commercial']) || !listing.isCommercial);

  /** A running product that lifts the listing higher takes the place of the lesser ones. */
  const unless = (isOutdone: boolean, product: AdProduct): AdProduct => ({
    ...product,
    isDisabled: isOutdone,
    isActive: !isOutdone && product.isActive,
  });
  const zippon = productOf('zippon');
  const isZipponActive = hasZippon && Boolean(zippon.isActive);
  const isOutdone = isZipponProActive || isZipponActive;

  return [
    productOf('repost'),
    mapAutoRepostToProduct(configs['auto-repost'], listing.autoRepostSchedule),
    !getIsLumenoProductHidden(flags, listing) && unless(isOutdone, productOf('lumeno')),
    unless(isOutdone, productOf('boost')),
    hasZippon && (isZipponProActive ? unless(true, zippon) : zippon),
    hasZipponPro && {
      ...productOf('zippon-pro'),
      slotsLeft: listing.productSlotCount?.[ProductTypes.ZipponPro],
      productNotificationStatus: listing.productNotificationStatus?.[ProductTypes.ZipponPro],
    },
  ].filter((product) => product !== false && product !== null);
};
