import { atom } from 'jotai';
import { offeringsReviewDetailsAtom } from '../offerings/offeringsReviewDetailsAtom';
import { pricesAtom } from '../offerings/prices';
import { isPaidInTotavoCreditAtom } from '../platforms/effectiveSelectedPlatformsAtom';
import { baseActionTypeAtom, ListingActionType } from './baseActionTypeAtom';

/** What the last step of the wizard does with the listing, and what the agent pays for it. */
export const listingActionDetailsAtom = atom((get) => {
  const { creditsUsed, totalCost: finalCharge } = get(offeringsReviewDetailsAtom);
  const isPriceKnown = get(pricesAtom)?.status === 'success';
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
