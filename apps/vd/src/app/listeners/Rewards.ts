import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

/** Asks for the rewards of each agent who logs in. */
export const Rewards = observer(() => {
  const { auth, profile } = useStore();
  const { agentId } = auth;
  useEffect(() => {
    if (agentId) profile.fetchRewards();
  }, [agentId, profile]);
  return null;
});
