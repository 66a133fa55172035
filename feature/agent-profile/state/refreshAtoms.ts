import { requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { profileUseCase } from '../data/profileUseCase';

export const RefreshAgentProfileUseCase = profileUseCase((repository) =>
  repository.refreshAgentProfile(),
);

export const RefreshAgentProfileAction = { Refresh: 0, Reset: 1 } as const;
type Action = (typeof RefreshAgentProfileAction)[keyof typeof RefreshAgentProfileAction];

const [requestAtom, resultAtom] = requestAtoms((invoke, _: Action) =>
  invoke(RefreshAgentProfileUseCase),
);

/** Loads the stored profile again, or forgets how that went. */
export const refreshActionAtom = atom(null, (_, set, action: Action) =>
  set(requestAtom, action === RefreshAgentProfileAction.Refresh ? action : null),
);
export const refreshResultAtom = resultAtom;
