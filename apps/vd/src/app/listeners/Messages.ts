import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

/** Counts the agent's messages anew with every new set of feature flags. */
export const Messages = observer(() => {
  const { auth, features, messages } = useStore();
  const { agentId } = auth;
  const { data: flags } = features;
  useEffect(() => {
    if (agentId && flags['mobile-new-messages']) messages.fetchMessagesCount();
  }, [agentId, flags, messages]);
  return null;
});
