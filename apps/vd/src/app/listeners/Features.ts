import { useAppStateUtils } from '@core/lifecycle';
import { network } from '@platform/network';
import { useStore } from '@vd/domain/useStore';
import { autorun } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

/** The first pause after a failure, and the longest one, in milliseconds. */
const shortest = 1000;
const longest = 300_000;

/** Asks for the agent's feature flags whenever the phone gets a connection, and until there is an answer. */
export const Features = observer(() => {
  const { auth, features } = useStore();
  const { agentId } = auth;

  useEffect(() => {
    if (!agentId) return;
    return network.subscribe(({ isConnected }) => {
      if (isConnected) features.fetchFeatures();
    });
  }, [agentId, features]);

  useEffect(() => {
    if (!agentId) return;
    let pause = shortest;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = autorun(() => {
      clearTimeout(timer);
      const { loaded, error } = features.status;
      if (!loaded) return;
      if (error) timer = setTimeout(() => features.fetchFeatures(), pause);
      pause = error ? Math.min(pause * 4, longest) : shortest;
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [agentId, features]);

  // Who comes back has waited long enough.
  useAppStateUtils(() => {
    if (agentId && features.status.error) features.fetchFeatures();
  });
  return null;
});
