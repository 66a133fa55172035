import { atom } from 'jotai';
import { Screen } from '../../../base/Screen';
import * as gallery from '../../../draft/media/nextAction';
import { shownStepsAtom } from '../../../draft/shownStepsAtom';
import { validateAllActionAtom } from '../../../draft/validateAllAtoms';
import { showStepAlertAtom } from '../../../kit/frame/showStepAlertAtom';
import * as platformPosting from '../platforms/platformStep';

/** The steps without fields, whose results are at hand at any time. */
const otherSteps = new Map<Screen, typeof gallery | typeof platformPosting>([
  [Screen.Gallery, gallery],
  [Screen.PlatformPosting, platformPosting],
]);

/** Checks every step, and goes on once all of them let the listing be posted. */
export const checkListingAtom = atom(null, (get, set, goOn: () => void) => {
  const others = get(shownStepsAtom).flatMap((step) => {
    const module = otherSteps.get(step.screen);
    return module ? [{ step, ...module }] : [];
  });
  for (const { nextActionAtom } of others) set(nextActionAtom);
  set(validateAllActionAtom, () => {
    const incomplete = others.find(({ nextActionResultAtom }) => get(nextActionResultAtom));
    if (incomplete) set(showStepAlertAtom, incomplete.step);
    else goOn();
  });
});
