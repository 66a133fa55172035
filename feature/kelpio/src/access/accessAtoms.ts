import { agentAtom, atomWithResult } from '@core/usecase';
import { atom } from 'jotai';
import { EMPTY } from 'rxjs';
import { FetchKelpioAccessUseCase } from './FetchKelpioAccessUseCase';

export const kelpioAccessAgentIdAtom = agentAtom<string | undefined>(undefined);

const refreshCountAtom = atom(0);
export const refreshKelpioAccessAtom = atom(null, (_get, set) =>
  set(refreshCountAtom, (count) => count + 1),
);

const accessResultAtom = atomWithResult((invoke, get) => {
  get(refreshCountAtom);
  const agentId = get(kelpioAccessAgentIdAtom);
  return agentId ? invoke(FetchKelpioAccessUseCase, agentId) : EMPTY;
});

const lastKnownAccessAtom = agentAtom<{ agentId: string; hasAccess: boolean } | undefined>(
  undefined,
);

/** The newest answer for this agent, also while it is asked for again; nothing before the first. */
export const kelpioHasAccessAtom = atom((get) => {
  const result = get(accessResultAtom);
  if (result?.status === 'success') return result.data;
  const last = get(lastKnownAccessAtom);
  return last?.agentId === get(kelpioAccessAgentIdAtom) ? last?.hasAccess : undefined;
});

export const syncKelpioAccessAtom = atom(null, (get, set) => {
  const agentId = get(kelpioAccessAgentIdAtom);
  const result = get(accessResultAtom);
  if (agentId && result?.status === 'success') {
    set(lastKnownAccessAtom, { agentId, hasAccess: result.data });
  }
});
