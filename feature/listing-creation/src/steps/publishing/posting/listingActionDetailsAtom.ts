import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import { unifiedAdProductAppEnabledAtom } from '../../../base/parameterAtoms';
import { ListingStatus } from '../../../data/listings-wrapper/codes';
import { isPastListingAtom, isRepostEnabledAtom, listingAtom } from '../../../draft/listingAtoms';
import { currentUserResultAtom } from '../../../draft/resultAtoms';
import { offeringsReviewDetailsAtom } from '../offerings/offeringsReviewDetailsAtom';
import { pricesAtom } from '../offerings/prices';
import {
  effectiveSelectedPlatformsAtom,
  isPaidInTotavoCreditAtom,
} from '../platforms/effectiveSelectedPlatformsAtom';
import { platformPostingOptionsAtom } from '../platforms/platformPostingOptionsAtom';

export const ListingActionType = {
  Post: 'post',
  Repost: 'repost',
  /** A past listing comes back for a charge, and with `Resume` for nothing. */
  Reactivate: 'reactivate',
  Resume: 'resume',
  /** There is nothing to post. */
  Save: 'save',
} as const;
export type ListingActionType = (typeof ListingActionType)[keyof typeof ListingActionType];

const { Post, Repost, Reactivate, Resume, Save } = ListingActionType;

const isDraftChosenAtom = atom((get) => {
  const { effectiveSelectedPlatforms } = get(effectiveSelectedPlatformsAtom);
  return get(platformPostingOptionsAtom).some(
    ({ brand, listingStatusCode }) =>
      listingStatusCode === ListingStatus.Draft && effectiveSelectedPlatforms.includes(brand),
  );
});

const baseActionTypeAtom = atom((get): ListingActionType => {
  const status = get(listingAtom)?.statusCode;
  const isDraftChosen = get(isDraftChosenAtom);
  // Without unified products a repost names no portal: it would not reach the one that is new.
  const isRepostEnabled =
    get(isRepostEnabledAtom) && (get(unifiedAdProductAppEnabledAtom) || !isDraftChosen);
  const hasOtherAccount = succeededOr(get(currentUserResultAtom), undefined)?.overlappedUserId;

  if (status === ListingStatus.Suspended) return Save;
  if (!status || status === ListingStatus.Draft || (isDraftChosen && !isRepostEnabled)) return Post;
  if (get(isPastListingAtom) && !hasOtherAccount) return Reactivate;
  return isDraftChosen || isRepostEnabled ? Repost : Save;
});

/** What the last step of the wizard does with the listing, and what the agent pays for it. */
export const listingActionDetailsAtom = atom((get) => {
  const { creditsUsed, totalCost: finalCharge } = get(offeringsReviewDetailsAtom);
  const isPriceKnown = get(pricesAtom)?.status === 'success';
  const base = get(baseActionTypeAtom);
  return {
    actionType: base === Reactivate && isPriceKnown && finalCharge === 0 ? Resume : base,
    /** What is free is none. */
    charges: creditsUsed.filter(({ totalCost }) => totalCost > 0),
    finalCharge,
    isTotavoCreditSelected: get(isPaidInTotavoCreditAtom),
  };
});
