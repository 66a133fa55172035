import { atom } from 'jotai';
import { flowAtom } from '../base/flowAtom';
import { stepsAtom } from './stepsAtom';

/**
 * Has every step checked, so that the list of steps tells how each stands now. Its fields turn red only
 * when the agent wants to go on from there.
 */
export const validationActionsAtom = atom(null, (get, set) => {
  for (const { validateAction } of get(stepsAtom)) if (validateAction) set(validateAction, null);
});

const hasBegunAtom = flowAtom(false);

/** What is missing in a listing that went through all steps shows from the start: once for each opening. */
export const triggerInitialValidationAtom = atom(null, (get, set) => {
  if (get(hasBegunAtom)) return;
  set(hasBegunAtom, true);
  for (const { validateAction } of get(stepsAtom)) if (validateAction) set(validateAction);
});
