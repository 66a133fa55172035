import { BuildProfile } from '@core/env';
import { agentAtom, requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { agentProfileAtom } from '../../state/profileAtoms';
import { agentIdAtom } from '../../state/rootAtoms';
import {
  GetAgentSellerPitchCountUseCase,
  GetAgentSellerPitchGeneratedTextUseCase,
  type SellerPitchRequest,
  UpdateAgentSellerPitchUseCase,
} from './useCases';
import type { ValidationError } from './validation';

export const SellerPitchMode = {
  /** The saved pitch shows, or what the agent types. */
  Idle: 'idle',
  /** A pitch that AI wrote shows, neither saved nor discarded. */
  Generated: 'generated',
} as const;
export type SellerPitchMode = (typeof SellerPitchMode)[keyof typeof SellerPitchMode];

export const descriptionMaxLengthByRegion = BuildProfile.select({
  singapore: 90,
  malaysia: 90,
  thailand: 90,
  orlenta: 90,
  default: 90,
});

/**
 * The pitch on the profile. The service fixes no form for it: what is missing does not count. An
 * agent without a pitch has not switched it on.
 */
const savedPitchAtom = atom((get) => {
  const saved: Record<string, unknown> = Object(get(agentProfileAtom)?.sellerPitch);
  const text = typeof saved.sellerProfileText === 'string' ? saved.sellerProfileText : '';
  return { text, isEnabled: typeof saved.isEnabled === 'boolean' ? saved.isEnabled : text !== '' };
});

export const [getSellerPitchCountActionAtom] = requestAtoms((invoke, agentId: number) =>
  invoke(GetAgentSellerPitchCountUseCase, agentId),
);
const [generationRequestAtom] = requestAtoms((invoke, agentId: number) =>
  invoke(GetAgentSellerPitchGeneratedTextUseCase, agentId),
);
const [saveRequestAtom] = requestAtoms((invoke, request: SellerPitchRequest) =>
  invoke(UpdateAgentSellerPitchUseCase, request),
);
const [switchRequestAtom] = requestAtoms((invoke, request: SellerPitchRequest) =>
  invoke(UpdateAgentSellerPitchUseCase, request),
);

/** What the agent has typed or had written; nothing shows the saved pitch. */
const draftAtom = agentAtom<string | undefined>(undefined);
const modeAtom = agentAtom<SellerPitchMode>(SellerPitchMode.Idle);
const focusAtom = agentAtom(false);
/** While AI writes the text or it is being saved, nobody else changes it. */
const waitingAtom = agentAtom(false);
/** Where the agent has put the switch, as long as the profile says something else. */
const switchedToAtom = agentAtom<boolean | undefined>(undefined);
const switchingAtom = agentAtom(false);

export const validationErrorAtom = agentAtom<ValidationError | undefined>(undefined);
export const sellerPitchEnabledAtom = atom(
  (get) => get(switchedToAtom) ?? get(savedPitchAtom).isEnabled,
);
export const sellerPitchDisabledAtom = atom((get) => get(switchingAtom));
export const sellerPitchModeAtom = atom((get) => get(modeAtom));
export const sellerPitchDescriptionAtom = atom((get) => get(draftAtom) ?? get(savedPitchAtom).text);
export const descriptionLengthAtom = atom((get) => get(sellerPitchDescriptionAtom).length);
export const isLoadingAtom = atom((get) => get(waitingAtom));
export const isFocusedAtom = atom((get) => get(focusAtom));
export const isDirtyAtom = atom(
  (get) => get(sellerPitchDescriptionAtom) !== get(savedPitchAtom).text,
);
export const isSavedAtom = atom((get) => !get(isDirtyAtom) && get(savedPitchAtom).text !== '');
export const isSaveDisabledAtom = atom(
  (get) =>
    !get(isDirtyAtom) ||
    get(waitingAtom) ||
    get(descriptionLengthAtom) > descriptionMaxLengthByRegion,
);

/** Shows or hides the pitch on the profile. A change that is not saved is taken back. */
export const toggleSellerPitchActionAtom = atom(null, async (get, set, isEnabled: boolean) => {
  set(switchedToAtom, isEnabled);
  set(switchingAtom, true);
  const outcome = await set(switchRequestAtom, { isEnabled });
  set(switchingAtom, false);
  const saved = get(savedPitchAtom);
  // Without a pitch there is nothing to show yet: the agent is here to write one.
  const isKept = outcome?.status === 'success' || saved.text === '';
  set(switchedToAtom, isKept && saved.isEnabled !== isEnabled ? isEnabled : undefined);
  return isKept ? undefined : outcome;
});

export const changeDescriptionActionAtom = atom(null, (_, set, text: string) => {
  set(draftAtom, text);
  set(validationErrorAtom, undefined);
});
export const focusDescriptionActionAtom = atom(null, (_, set) => set(focusAtom, true));
export const blurDescriptionActionAtom = atom(null, (_, set) => set(focusAtom, false));

/** Has a pitch written. It takes the place of the text; without one the text stays as it was. */
export const generateSellerPitchActionAtom = atom(null, async (get, set) => {
  set(waitingAtom, true);
  const outcome = await set(generationRequestAtom, get(agentIdAtom) ?? 0);
  set(waitingAtom, false);
  if (outcome?.status === 'success') {
    set(changeDescriptionActionAtom, outcome.data.pitchData.output);
    set(modeAtom, SellerPitchMode.Generated);
  }
  return outcome;
});
export const regenerateSellerPitchActionAtom = generateSellerPitchActionAtom;

/** Goes back to the saved pitch, and tells it. */
export const cancelGeneratedPitchActionAtom = atom(null, (get, set) => {
  set(draftAtom, undefined);
  set(modeAtom, SellerPitchMode.Idle);
  set(validationErrorAtom, undefined);
  return get(savedPitchAtom).text;
});

export const saveGeneratedPitchActionAtom = atom(null, async (get, set) => {
  const text = get(sellerPitchDescriptionAtom);
  const isEnabled = get(sellerPitchEnabledAtom);
  set(waitingAtom, true);
  const outcome = await set(saveRequestAtom, {
    sellerProfileText: text,
    // It may have been switched on before there was anything to show.
    ...(isEnabled !== get(savedPitchAtom).isEnabled && { isEnabled }),
  });
  set(waitingAtom, false);
  if (outcome?.status === 'success') {
    if (get(savedPitchAtom).isEnabled === isEnabled) set(switchedToAtom, undefined);
    set(modeAtom, SellerPitchMode.Idle);
    set(validationErrorAtom, undefined);
    // Until the profile itself has it, the field does. The service may have trimmed it.
    if (get(savedPitchAtom).text.trim() === text.trim()) set(draftAtom, undefined);
  }
  return outcome;
});
