import { brandOf } from '@core/env';
import { atom } from 'jotai';
import { unifiedAdProductAppEnabledAtom } from '../../../base/parameterAtoms';
import { CurrencyTypeCode, type Marketplace } from '../../../data/listings-wrapper/codes';
import { selectedCreditTypeAtom } from '../../../draft/selectedCreditTypeAtom';
import { shouldShowPlatformPostingAtom } from '../../../draft/shouldShowPlatformPostingAtom';
import { buildProfileAtom } from '../../../draft/state';
import { platformPostingOptionsAtom } from './platformPostingOptionsAtom';
import { selectedPlatformsAtom } from './selectedPlatformsAtom';

/** True while both portals are paid out of one balance. */
export const isPaidInTotavoCreditAtom = atom(
  (get) =>
    get(unifiedAdProductAppEnabledAtom) &&
    get(selectedCreditTypeAtom) === CurrencyTypeCode.TotavoCredit,
);

/** The portals that the action is about. Totavo Credit pays for all on which the listing can stand. */
export const effectiveSelectedPlatformsAtom = atom((get) => {
  const shouldShowPlatformPosting = get(shouldShowPlatformPostingAtom);
  const platforms = (): readonly Marketplace[] => {
    if (get(isPaidInTotavoCreditAtom)) {
      const options = get(platformPostingOptionsAtom);
      return options.filter(({ error }) => !error).map(({ id }) => id);
    }
    return shouldShowPlatformPosting
      ? get(selectedPlatformsAtom)
      : [brandOf(get(buildProfileAtom))];
  };
  return { effectiveSelectedPlatforms: platforms(), shouldShowPlatformPosting };
});
