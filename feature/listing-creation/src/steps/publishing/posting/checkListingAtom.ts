import { atom } from 'jotai';
import { Screen } from '../../../base/Screen';
import { validateAllActionAtom } from '../../../draft/validateAllAtoms';
import { showStepAlertAtom } from '../../../kit/frame/showStepAlertAtom';
import { stepsAtom } from '../../../wizard/stepsAtom';

/** The steps without fields, whose results are at hand at any time. */
const otherSteps: Screen[] = [Screen.Gallery, Screen.PlatformPosting];

/** Checks every step, and goes on once all of them let the listing be posted. */
export const checkListingAtom = atom(null, (get, set, goOn: () => void) => {
  const others = () => get(stepsAtom).filter(({ screen }) => otherSteps.includes(screen));
  for (const { validateAction } of others()) if (validateAction) set(validateAction);
  set(validateAllActionAtom, () => {
    const incomplete = others().find(({ validationResult }) => validationResult);
    if (incomplete) set(showStepAlertAtom, incomplete);
    else goOn();
  });
});
