import { useScreenEventTracker } from '@core/analytics';
import { useAtomValue } from 'jotai';
import { useCallback } from 'react';
import { packageTypeAtom } from './state/profileAtoms';
import { agentIdAtom } from './state/rootAtoms';

/** Under this name the feature reports everything that an agent does in it. */
const AGENT_PROFILE_CATEGORY = 'agent_profile_page';

/** Reports what the agent does on the profile, and with which package. */
export function useProfileTracker() {
  const track = useScreenEventTracker();
  const agentId = useAtomValue(agentIdAtom);
  const packageType = useAtomValue(packageTypeAtom);
  return useCallback(
    (label: string, data?: object) => {
      const eventData = { agent_id: agentId, package_type: packageType, ...data };
      track(AGENT_PROFILE_CATEGORY, { label, eventData });
    },
    [track, agentId, packageType],
  );
}
