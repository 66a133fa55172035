import { useLeave } from '@core/navigation';
import { pauseForClosing } from '@platform/presses/pauseForClosing';
import { useCallback } from 'react';
import { Screen } from '../Screen';
import { useProfileNavigation } from '../useProfileNavigation';

/** Closes an editor and those that led to it. An agent who has gone on meanwhile stays where they are. */
export function useReturnToProfile() {
  const navigation = useProfileNavigation();
  const leave = useLeave();
  return useCallback(() => {
    if (!navigation.isFocused()) return leave();
    pauseForClosing();
    navigation.popTo(Screen.AgentProfile);
  }, [navigation, leave]);
}
