/*
 * Gathers the seller pitch atoms into one object of values to show and one of actions to call, so
 * that a component needs no atom itself. It holds no state of its own: an action writes to the
 * atoms, and the values that depend on them come back with the next render.
 */
import { useAtomValue, useSetAtom } from 'jotai';
import {
  blurDescriptionActionAtom,
  cancelGeneratedPitchActionAtom,
  changeDescriptionActionAtom,
  descriptionLengthAtom,
  focusDescriptionActionAtom,
  generateSellerPitchActionAtom,
  isDirtyAtom,
  isFocusedAtom,
  isLoadingAtom,
  isSaveDisabledAtom,
  isSavedAtom,
  regenerateSellerPitchActionAtom,
  saveGeneratedPitchActionAtom,
  sellerPitchDescriptionAtom,
  sellerPitchDisabledAtom,
  sellerPitchEnabledAtom,
  sellerPitchModeAtom,
  toggleSellerPitchActionAtom,
  validationErrorAtom,
} from './sellerPitchAtoms';

/** The seller pitch as the profile's section shows it, and all that the agent can do with it. */
export function useVendaro() {
  // Each value is subscribed to separately, so a change in any of them renders the caller again.
  const state = {
    enabled: useAtomValue(sellerPitchEnabledAtom),
    disabled: useAtomValue(sellerPitchDisabledAtom),
    mode: useAtomValue(sellerPitchModeAtom),
    description: useAtomValue(sellerPitchDescriptionAtom),
    descriptionLength: useAtomValue(descriptionLengthAtom),
    validationError: useAtomValue(validationErrorAtom),
    isLoading: useAtomValue(isLoadingAtom),
    isSaved: useAtomValue(isSavedAtom),
    isSaveDisabled: useAtomValue(isSaveDisabledAtom),
    isDirty: useAtomValue(isDirtyAtom),
    isFocused: useAtomValue(isFocusedAtom),
  };
  const toggle = useSetAtom(toggleSellerPitchActionAtom);
  // Some of these entries call hooks in place, so the object has to be built on every render,
  // unconditionally and in the same order.
  const actions = {
    // The new position is the opposite of what this render showed, so callers pass nothing.
    toggle: () => toggle(!state.enabled),
    setDescription: useSetAtom(changeDescriptionActionAtom),
    onFocus: useSetAtom(focusDescriptionActionAtom),
    onBlur: useSetAtom(blurDescriptionActionAtom),
    generate: useSetAtom(generateSellerPitchActionAtom),
    regenerate: useSetAtom(regenerateSellerPitchActionAtom),
    cancel: useSetAtom(cancelGeneratedPitchActionAtom),
    save: useSetAtom(saveGeneratedPitchActionAtom),
  };
  // Both objects are new on each render; an effect should depend on a single value or setter in
  // them, not on the whole.
  return { state, actions };
}
