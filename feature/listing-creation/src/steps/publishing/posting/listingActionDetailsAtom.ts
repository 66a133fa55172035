import { atom } from 'jotai';
import { isPaidInTotavoCreditAtom } from '../offerings/effectiveSelectedPlatformsAtom';
import { baseActionTypeAtom, ListingActionType } from './baseActionTypeAtom';
import { isNewOnPortalAtom } from './duePortalsAtom';
import { offeringsReviewDetailsAtom } from './offeringsReviewDetailsAtom';
import { postingTermsAtom } from './prices';

const { Post, Repost, Reactivate, Resume } = ListingActionType;

/** What the last step of the wizard does with the listing, and what the agent pays for it. */
export const listingActionDetailsAtom = atom((get) => {
  const { creditsUsed, totalCost: finalCharge } = get(offeringsReviewDetailsAtom);
  const isPriceKnown = get(postingTermsAtom) === 'success';
  const base = get(baseActionTypeAtom);
  const isFree = isPriceKnown && finalCharge === 0;
  const actionType = base === Reactivate && isFree ? Resume : base;
  return {
    actionType,
    /** As the agent knows it: what is new on a portal is not posted again. */
    actionName: actionType === Repost && get(isNewOnPortalAtom) ? Post : actionType,
    /** What is free is none. */
    charges: creditsUsed.filter(({ totalCost }) => totalCost > 0),
    finalCharge,
    isTotavoCreditSelected: get(isPaidInTotavoCreditAtom),
  };
});
