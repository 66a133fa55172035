import { useLeave } from '@core/navigation';
import { useCallback } from 'react';
import { Screen } from '../Screen';
import { useProfileNavigation } from '../useProfileNavigation';

/** Closes an editor and those that led to it. An agent who has gone on meanwhile stays where they are. */
export function useReturnToProfile() {
  const navigation = useProfileNavigation();
  const leave = useLeave();
  return useCallback(
    () => (navigation.isFocused() ? navigation.popTo(Screen.AgentProfile) : leave()),
    [navigation, leave],
  );
}
