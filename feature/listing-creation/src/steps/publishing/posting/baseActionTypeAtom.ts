import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import { unifiedAdProductAppEnabledAtom } from '../../../base/parameterAtoms';
import { ListingStatus } from '../../../data/listings-wrapper/codes';
import { isPastListingAtom, isRepostEnabledAtom, listingAtom } from '../../../draft/listingAtoms';
import { currentUserResultAtom } from '../../../draft/resultAtoms';
import { isNewOnPortalAtom } from './duePortalsAtom';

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

const { Post, Repost, Reactivate, Save } = ListingActionType;

/** What the last step does with the listing, whatever it costs. */
export const baseActionTypeAtom = atom((get): ListingActionType => {
  const status = get(listingAtom)?.statusCode;
  const isNewOnPortal = get(isNewOnPortalAtom);
  // Without unified products a repost names no portal: it would not reach the one that is new.
  const isRepostEnabled =
    get(isRepostEnabledAtom) && (get(unifiedAdProductAppEnabledAtom) || !isNewOnPortal);
  const hasOtherAccount = succeededOr(get(currentUserResultAtom), undefined)?.overlappedUserId;

  if (status === ListingStatus.Suspended) return Save;
  if (!status || status === ListingStatus.Draft || (isNewOnPortal && !isRepostEnabled)) return Post;
  if (get(isPastListingAtom) && !hasOtherAccount) return Reactivate;
  return isNewOnPortal || isRepostEnabled ? Repost : Save;
});
