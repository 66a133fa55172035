import { atom } from 'jotai';
import { isPaidInTotavoCreditAtom } from '../offerings/effectiveSelectedPlatformsAtom';
import { baseActionTypeAtom, ListingActionType } from './baseActionTypeAtom';
import { offeringsReviewDetailsAtom } from './offeringsReviewDetailsAtom';
import { postingTermsAtom } from './prices';

/** What the last step of the wizard does with the listing, and what the agent pays for it. */
export const listingActionDetailsAtom = atom((get) => {
  const { creditsUsed, totalCost: finalCharge } = get(offeringsReviewDetailsAtom);
  const isPriceKnown = get(postingTermsAtom) === 'success';
  const base = get(baseActionTypeAtom);
  return {
    actionType:
      base === ListingActionType.Reactivate && isPriceKnown && finalCharge === 0
        ? ListingActionType.Resume
        : base,
    /** What is free is none. */
    charges: creditsUsed.filter(({ totalCost }) => totalCost > 0),
    finalCharge,
    isTotavoCreditSelected: get(isPaidInTotavoCreditAtom),
  };
});
