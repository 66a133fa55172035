import { atom } from 'jotai';
import { flowAtom } from '../../base/flowAtom';
import type { Marketplace } from '../../data/listings-wrapper/codes';
import { getMarketplaceOrder } from '../../data/portals';
import { listingAtom } from '../listingAtoms';
import { buildProfileAtom } from '../state/buildProfileAtom';

/** The tab that the agent has chosen. */
export const descriptionBrandTabAtom = flowAtom<Marketplace | undefined>(undefined);

/** Whether the draft has texts for the portals of both brands. */
export const isCrossListedAtom = atom((get) => {
  const { primaryHeadlineBrand: own, secondaryHeadlineBrand: other } = get(listingAtom) ?? {};
  return Boolean(own && other && own !== other);
});

export const activeBrandTabAtom = atom((get) => {
  const isBrandTabVisible = get(isCrossListedAtom);
  const orderedBrands = getMarketplaceOrder(get(buildProfileAtom));
  const [ownBrand, counterpartBrand] = orderedBrands;
  const activeBrand = (isBrandTabVisible && get(descriptionBrandTabAtom)) || ownBrand;
  return {
    isBrandTabVisible,
    ownBrand,
    counterpartBrand,
    activeBrand,
    orderedBrands,
    isOwnBrandActive: activeBrand === ownBrand,
    isCounterpartActive: activeBrand === counterpartBrand,
  };
});

const latchAtom = flowAtom<boolean | undefined>(undefined);
/** Whether the step shows the tabs. Writing to it keeps the answer of that moment. */
export const shouldRenderBrandTabAtom = atom(
  (get) => get(latchAtom) ?? get(isCrossListedAtom),
  (get, set, _value?: unknown) => set(latchAtom, get(isCrossListedAtom)),
);
