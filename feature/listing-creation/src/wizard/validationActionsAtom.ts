import { atom } from 'jotai';
import { flowAtom } from '../base/flowAtom';
import { stepsAtom } from './stepsAtom';

/** Has every step checked, so that the list of steps tells how each stands now. */
export const validationActionsAtom = atom(null, (get, set) => {
  for (const { validateAction } of get(stepsAtom)) if (validateAction) set(validateAction);
});

const hasBegunAtom = flowAtom(false);

/** The same, once for each listing that the wizard is opened with. */
export const triggerInitialValidationAtom = atom(null, (get, set) => {
  if (get(hasBegunAtom)) return;
  set(hasBegunAtom, true);
  set(validationActionsAtom);
});
