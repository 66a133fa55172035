import { atom } from 'jotai';
import { unifiedAdProductAppEnabledAtom } from '../../../base/parameterAtoms';
import { CurrencyTypeCode } from '../../../data/listings-wrapper/codes';
import type { OfferingProduct } from '../../../data/listings-wrapper/OfferingProduct';
import { creditBalanceAtom, hasInsufficientBalance } from '../../../draft/creditBalance';
import { optionsOf } from '../../../draft/locationReferences';
import { selectedCreditTypeAtom } from '../../../draft/selectedCreditTypeAtom';
import { buildProfileAtom } from '../../../draft/state';
import { sortByAppMarketplaceOrder } from '../marketplaceOrder';
import { adsProductsAtom } from './adsProducts';
import { platformOptionOf } from './platformOptionOf';

const statusesAtom = optionsOf('listingStatus');

/** The portals that the agent can choose from. */
export const platformPostingOptionsAtom = atom((get) => {
  const products = get(adsProductsAtom);
  const balance = get(creditBalanceAtom);
  const statuses = get(statusesAtom);
  const creditType = get(selectedCreditTypeAtom);

  /** A portal may ask for several products at once. */
  const isShort = ({ brand, currencyTypeCode }: OfferingProduct) => {
    const cost = products
      .filter((one) => one.brand === brand && one.currencyTypeCode === currencyTypeCode)
      .reduce((sum, one) => sum + (one.cost ?? 0), 0);
    return hasInsufficientBalance(balance, currencyTypeCode, cost, brand);
  };

  const situation = {
    isUnified: get(unifiedAdProductAppEnabledAtom),
    creditType,
    profile: get(buildProfileAtom),
    isShort,
    describe: (status: string) => statuses.find(({ code }) => code === status)?.description,
  };
  // The last product of a portal speaks for it.
  const productOf = new Map(products.map((product) => [product.brand, product]));
  const options = [...productOf.values()].map((product) => platformOptionOf(product, situation));
  return creditType === CurrencyTypeCode.AdCredit
    ? sortByAppMarketplaceOrder(options, ({ brand }) => brand)
    : options;
});
