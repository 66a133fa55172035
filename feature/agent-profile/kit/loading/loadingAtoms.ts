import { agentAtom } from '@core/usecase';
import { atom } from 'jotai';

export interface LoadingState {
  isLoading: boolean;
  message?: string;
}

/** Whether the whole feature waits for something. */
export const loadingAtom = agentAtom<LoadingState>({ isLoading: false });

export const setLoadingAtom = atom(null, (_, set, state: boolean | LoadingState) =>
  set(loadingAtom, typeof state === 'boolean' ? { isLoading: state } : state),
);
