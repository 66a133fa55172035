import { Config } from '@core/env';
import type { Country } from '@vd/shell/constants/markets';
import { type ProductKey, type ProductType, ProductTypes } from '@vd/shell/constants/productCodes';
import type { ValueOf } from '@vd/shell/constants/ValueOf';

export interface AdProductConfig {
  /** The type under which a listing carries the product. */
  type: ProductType;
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

/** How the market offers a product, if it does. */
export const mapAdProduct = (productType: string): Partial<AdProductConfig> =>
  Object.values(AD_PRODUCTS_CONFIG[Config.COUNTRY]).find(({ type }) => type === productType) ?? {};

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
