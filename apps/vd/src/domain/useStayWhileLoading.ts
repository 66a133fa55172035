import { useFocusEffectBackHandler } from '@vd/base/hooks/useBackHandler';
import { useStore } from '@vd/domain/useStore';
import { useCallback } from 'react';

/** Keeps the phone's back button from leaving a plan that is on its way to the service. */
export function useStayWhileLoading() {
  const { appState } = useStore();
  useFocusEffectBackHandler(useCallback(() => appState.isLoading, [appState]));
}
