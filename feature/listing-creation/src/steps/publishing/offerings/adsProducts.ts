import { succeededOr } from '@core/result';
import { atomWithResult } from '@core/usecase';
import { atom } from 'jotai';
import { EMPTY } from 'rxjs';
import { reloadAtom } from '../../../base/flowAtom';
import { unifiedAdProductAppEnabledAtom } from '../../../base/parameterAtoms';
import { ProductGroupTypeCode } from '../../../data/listings-wrapper/codes';
import type { OfferingProduct } from '../../../data/listings-wrapper/OfferingProduct';
import { listingAtom } from '../../../draft/listingAtoms';
import { selectedCreditTypeAtom } from '../../../draft/selectedCreditTypeAtom';
import { LoadOfferingsV2UseCase } from './LoadOfferingsV2UseCase';
import { LoadPostingPlanUseCase } from './LoadPostingPlanUseCase';

const listingIdAtom = atom((get) => get(listingAtom)?.listingId);

/** Asks again what the portals offer. */
export const loadPlatformPostingActionAtom = reloadAtom();

/** What the portals offer for the listing; nothing before it is saved. */
export const validatePlatformPostingResultAtom = atomWithResult((invoke, get) => {
  get(loadPlatformPostingActionAtom);
  const listingId = get(listingIdAtom);
  if (!listingId) return EMPTY;
  return get(unifiedAdProductAppEnabledAtom)
    ? invoke(LoadOfferingsV2UseCase, listingId, ProductGroupTypeCode.Activate)
    : invoke(LoadPostingPlanUseCase, listingId);
});

/** The products that can be paid with the credits that the agent has chosen. */
export const adsProductsAtom = atom((get): OfferingProduct[] => {
  const products = succeededOr(get(validatePlatformPostingResultAtom), []);
  if (!get(unifiedAdProductAppEnabledAtom)) return products;
  const creditType = get(selectedCreditTypeAtom);
  return products.filter(({ currencyTypeCode }) => currencyTypeCode === creditType);
});
