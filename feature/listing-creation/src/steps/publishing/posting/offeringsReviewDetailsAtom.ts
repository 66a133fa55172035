import { succeededOr } from '@core/result';
import { type TesselIcon, TotavoCreditFill } from '@tessel/icons';
import type { ColorToken } from '@tessel/theme';
import { atom } from 'jotai';
import { unifiedAdProductAppEnabledAtom } from '../../../base/parameterAtoms';
import { CurrencyTypeCode, type Marketplace } from '../../../data/listings-wrapper/codes';
import { isPaidInTotavoCreditAtom } from '../offerings/effectiveSelectedPlatformsAtom';
import { duePortalsAtom } from './duePortalsAtom';
import { pricesAtom } from './prices';

/**
 * The portals to which the listing comes now, each with its price. Whatever the agent reads, agrees to and
 * orders is taken from here. A portal without an offer is not among them.
 */
export const chargedPortalsAtom = atom((get) => {
  const isUnified = get(unifiedAdProductAppEnabledAtom);
  const prices = succeededOr(get(pricesAtom), []);
  return get(duePortalsAtom).flatMap((portal) => {
    const offers = prices.filter(
      ({ brand, currencyTypeCode }) =>
        brand === portal.id && (!isUnified || currencyTypeCode === portal.currencyTypeCode),
    );
    const [offer] = offers;
    if (!offer) return [];
    const { productDuration = portal.productDuration, remaining } = offer;
    const cost = offers.reduce((sum, one) => sum + (one.cost ?? 0), 0);
    return [{ ...portal, productDuration, remaining, cost }];
  });
});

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

/** How long the listing will be online, and what that takes from each balance. */
export const offeringsReviewDetailsAtom = atom((get) => {
  const listingValidity = get(chargedPortalsAtom);
  const totalCost = listingValidity.reduce((sum, { cost }) => sum + cost, 0);
  const uses = listingValidity.map(
    ({ brand, currencyTypeCode, remaining, logo: icon, iconColor, cost }): CreditUse => {
      const creditTypeKey = creditNames[currencyTypeCode] ?? 'listing_credits';
      return {
        brand,
        currencyTypeCode,
        remaining,
        icon,
        iconColor,
        creditTypeKey,
        totalCost: cost,
      };
    },
  );
  const creditsUsed = get(isPaidInTotavoCreditAtom)
    ? uses.slice(0, 1).map((use) => ({ ...use, icon: TotavoCreditFill, totalCost }))
    : uses;
  return { creditsUsed, totalCost, listingValidity };
});
