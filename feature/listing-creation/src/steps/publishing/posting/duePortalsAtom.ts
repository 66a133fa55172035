import { atom } from 'jotai';
import { ListingStatus } from '../../../data/listings-wrapper/codes';
import type { OfferingProduct } from '../../../data/listings-wrapper/OfferingProduct';
import { listingAtom } from '../../../draft/listingAtoms';
import { effectiveSelectedPlatformsAtom } from '../offerings/effectiveSelectedPlatformsAtom';
import { platformPostingOptionsAtom } from '../offerings/platformPostingOptionsAtom';

const isDraft = ({ listingStatusCode }: OfferingProduct) =>
  listingStatusCode === ListingStatus.Draft;

/**
 * The portals that the next action is about. Drafts come first: nobody pays again for a portal on which
 * the listing stands already, only because it is new on another.
 */
export const duePortalsAtom = atom((get) => {
  const { effectiveSelectedPlatforms } = get(effectiveSelectedPlatformsAtom);
  const chosen = get(platformPostingOptionsAtom).filter(({ id }) =>
    effectiveSelectedPlatforms.includes(id),
  );
  const drafts = chosen.filter(isDraft);
  const status = get(listingAtom)?.statusCode ?? ListingStatus.Draft;
  return drafts.length > 0 || status === ListingStatus.Draft ? drafts : chosen;
});

/** Whether the listing comes to a portal on which it was not before. */
export const isNewOnPortalAtom = atom((get) => get(duePortalsAtom).some(isDraft));
