import { atom } from 'jotai';
import { isPaidInTotavoCreditAtom } from './effectiveSelectedPlatformsAtom';
import { platformPostingOptionsAtom } from './platformPostingOptionsAtom';

/** Why there is nothing to choose from, by the key of its text. */
export const noOfferAtom = atom((get) => {
  if (get(platformPostingOptionsAtom).length > 0) return undefined;
  const isPaidInTotavoCredit = get(isPaidInTotavoCreditAtom);
  return isPaidInTotavoCredit ? 'platform_posting_no_offer_totavo' : 'platform_posting_no_offer';
});
