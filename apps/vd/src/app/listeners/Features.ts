import { useAppStateUtils } from '@core/lifecycle';
import { network } from '@platform/network';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

/** Asks for the agent's feature flags whenever the phone gets a connection. */
export const Features = observer(() => {
  const { auth, features } = useStore();
  const { agentId } = auth;
  useEffect(() => {
    if (!agentId) return;
    return network.subscribe(({ isConnected }) => {
      if (isConnected) features.fetchFeatures();
    });
  }, [agentId, features]);

  // An app may live for days on a phone: after a poor start it would lack features for as long.
  useAppStateUtils(() => {
    if (agentId && features.status.error) features.fetchFeatures();
  });
  return null;
});
