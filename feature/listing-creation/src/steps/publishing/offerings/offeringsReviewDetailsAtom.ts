import { succeededOr } from '@core/result';
import { type TesselIcon, TotavoCreditFill } from '@tessel/icons';
import type { ColorToken } from '@tessel/theme';
import { atom } from 'jotai';
import { unifiedAdProductAppEnabledAtom } from '../../../base/parameterAtoms';
import { CurrencyTypeCode, type Marketplace } from '../../../data/listings-wrapper/codes';
import type { OfferingProduct } from '../../../data/listings-wrapper/OfferingProduct';
import { selectedCreditTypeAtom } from '../../../draft/selectedCreditTypeAtom';
import { isPaidInTotavoCreditAtom } from '../platforms/effectiveSelectedPlatformsAtom';
import { portalLooks } from '../portalLooks';
import { chargedPlatformsAtom, pricesAtom } from './prices';

/** What posting takes from one balance. */
export interface CreditUse {
  brand: Marketplace;
  totalCost: number;
  currencyTypeCode: string;
  creditTypeKey: string;
  icon: TesselIcon;
  iconColor: ColorToken;
  /** What is left before posting, where the service says so. */
  remaining?: number;
}

const creditNames: Partial<Record<string, string>> = {
  [CurrencyTypeCode.AdCredit]: 'ad_credits',
  [CurrencyTypeCode.TotavoCredit]: 'totavo_credits',
};

/** What the products of one balance cost together; nothing without a product. */
function creditUsesOf(products: readonly OfferingProduct[]): CreditUse[] {
  const [first] = products;
  if (!first) return [];
  const { brand, currencyTypeCode, remaining } = first;
  const { logo: icon, iconColor } = portalLooks[brand];
  const creditTypeKey = creditNames[currencyTypeCode] ?? 'listing_credits';
  const totalCost = products.reduce((sum, { cost }) => sum + (cost ?? 0), 0);
  return [{ brand, icon, iconColor, currencyTypeCode, creditTypeKey, totalCost, remaining }];
}

/** All that the agent reads, agrees to and pays when the listing is posted now. */
export const offeringsReviewDetailsAtom = atom((get) => {
  const isUnified = get(unifiedAdProductAppEnabledAtom);
  const creditType = get(selectedCreditTypeAtom);
  const platforms = get(chargedPlatformsAtom);
  const listingValidity = succeededOr(get(pricesAtom), []).filter(
    ({ brand, currencyTypeCode }) =>
      platforms.includes(brand) && (!isUnified || currencyTypeCode === creditType),
  );
  const creditsUsed = get(isPaidInTotavoCreditAtom)
    ? creditUsesOf(listingValidity).map((use) => ({ ...use, icon: TotavoCreditFill }))
    : platforms.flatMap((portal) =>
        creditUsesOf(listingValidity.filter(({ brand }) => brand === portal)),
      );
  const totalCost = creditsUsed.reduce((sum, use) => sum + use.totalCost, 0);
  return { creditsUsed, totalCost, listingValidity };
});
