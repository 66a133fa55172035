import { Config } from '@core/env';
import type { Country } from '@vd/base/constants/markets';
import { type ProductKey, type ProductType, ProductTypes } from '@vd/base/constants/productCodes';
import type { ValueOf } from '@vd/base/constants/ValueOf';
import type { AdProduct } from '../ad-products/AdProduct';
import type { ManagedListing } from '../ManagedListing';

export interface AdProductConfig {
  /** The type under which a listing carries the product. */
  type: ProductType;
  /** Under which it may run as well. */
  otherType?: ProductType;
  /** Where a listing's charges hold the price, and the price without a discount. */
  chargesKey: ProductType;
  originalChargesKey?: ProductType;
  nameStrResId: string;
  /** The name of the product where it costs credits. */
  paidNameStrResId?: string;
  isAvailable: boolean;
}

/** In the order in which an agent is offered them. */
const products: Record<ProductKey, AdProductConfig> = {
  boost: {
    type: ProductTypes.BoostV2,
    chargesKey: ProductTypes.BoostV2,
    originalChargesKey: ProductTypes.BoostV2Original,
    nameStrResId: 'adproduct.boost.name',
    isAvailable: true,
  },
  repost: {
    type: ProductTypes.Repost,
    chargesKey: ProductTypes.Repost,
    originalChargesKey: ProductTypes.RepostOriginal,
    nameStrResId: 'adproduct.repost.name',
    isAvailable: true,
  },
  'auto-repost': {
    type: ProductTypes.AutoRepost,
    chargesKey: ProductTypes.Repost,
    nameStrResId: 'adproduct.auto_repost.name',
    isAvailable: true,
  },
  lumeno: {
    type: ProductTypes.Lumeno,
    otherType: ProductTypes.RankedLumeno,
    chargesKey: ProductTypes.Lumeno,
    originalChargesKey: ProductTypes.LumenoOriginal,
    nameStrResId: 'adproduct.lumeno.name',
    isAvailable: true,
  },
  zippon: {
    type: ProductTypes.Zippon,
    chargesKey: ProductTypes.Zippon,
    originalChargesKey: ProductTypes.ZipponOriginal,
    nameStrResId: 'adproduct.zippon.name',
    isAvailable: true,
  },
  'zippon-pro': {
    type: ProductTypes.ZipponPro,
    chargesKey: ProductTypes.ZipponPro,
    originalChargesKey: ProductTypes.ZipponProOriginal,
    nameStrResId: 'adproduct.zippon_pro.name',
    isAvailable: true,
  },
  activate: {
    type: ProductTypes.Activate,
    chargesKey: ProductTypes.Activate,
    nameStrResId: 'adproduct.activate.name',
    isAvailable: true,
  },
};

export const AD_PRODUCTS_CONFIG: Record<Country, Record<ProductKey, AdProductConfig>> = {
  sg: products,
  my: products,
  th: {
    ...products,
    repost: { ...products.repost, paidNameStrResId: 'adproduct.paid_repost.name' },
  },
};

/** Of a product that the market does not offer. */
export const UNKNOWN_PRODUCT: Readonly<Partial<AdProductConfig>> = {};

/** How the market offers a product, if it does. */
export const mapAdProduct = (productType: string) =>
  Object.values(AD_PRODUCTS_CONFIG[Config.COUNTRY]).find(({ type }) => type === productType) ??
  UNKNOWN_PRODUCT;

/** By which the texts about a product are known. Both kinds of Lumeno have the same. */
export const getProductTextKey = (productType: string) =>
  productType === ProductTypes.RankedLumeno ? ProductTypes.Lumeno : productType;

export const getProductNameId = (productType: string) =>
  mapAdProduct(getProductTextKey(productType)).nameStrResId ?? '';

/** The listing's product that the market offers under a key. */
export const getProductByKey = (
  key: ProductKey,
  { products }: Pick<ManagedListing, 'products'>,
): AdProduct | undefined => {
  const { type, otherType } = AD_PRODUCTS_CONFIG[Config.COUNTRY][key];
  const found = products?.filter(
    ({ productType: own, isActive }) => own === type || (isActive && own === otherType),
  );
  return found?.find(({ isActive }) => isActive) ?? found?.[0];
};

/** The key of a product's name, which may be another one where it costs credits. */
export const getProductDisplayedNameId = (
  { nameStrResId, paidNameStrResId }: Partial<AdProductConfig>,
  charge = 0,
) => (charge > 0 && paidNameStrResId ? paidNameStrResId : nameStrResId);

/** What a listing card hides while the listing has Zippon. */
export const UNABLE_COEXIST_WITH_ZIPPON: readonly string[] = [
  ProductTypes.BoostV2,
  ProductTypes.Boost,
  ProductTypes.Lumeno,
  ProductTypes.RankedLumeno,
  ProductTypes.Premium,
];

export const ZIPPON_PRO_STATUS = {
  LOCKED: 'locked',
  NOTIFY: 'notify',
  AVAILABLE: 'available',
} as const;
export type ZipponProStatus = ValueOf<typeof ZIPPON_PRO_STATUS>;
