import { useIsFocused } from '@react-navigation/native';
import { useStore } from '@vd/domain/useStore';
import { useEffect } from 'react';

/** Reads the agent's profile whenever the screen comes to the front: another one may have changed it. */
export function useFreshProfile() {
  const { auth, profile } = useStore();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) profile.fetchProfile({ agentId: auth.agentId });
  }, [isFocused, profile, auth]);
}
