import { useAppStateUtils } from '@core/lifecycle';
import { network } from '@platform/network';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { SseEventBridgeListener } from './SseEventBridgeListener';

/** Keeps the stream of new leads open while its agent is logged in and uses the app. */
export const NewLeadStream = observer(() => {
  const store = useStore();
  const { auth, appState, features } = store;
  const [isInForeground, setInForeground] = useState(true);
  const [isOnline, setOnline] = useState(false);
  /** Whose stream was open before. */
  const lastAgent = useRef<number>(undefined);
  useAppStateUtils(
    () => setInForeground(true),
    () => setInForeground(false),
  );
  useEffect(() => network.subscribe(({ isConnected }) => setOnline(isConnected !== false)), []);

  const { agentId } = auth;
  const isWanted = isInForeground && isOnline && Boolean(features.data['leads-sse-events']);
  useEffect(() => {
    if (!agentId || !isWanted) return;
    const { fetchMissedLeads, fetchInfo, isCounted } = store.leads;
    SseEventBridgeListener.initialize(auth, appState, features, fetchMissedLeads);
    // At the start of the app, the home screen has just asked.
    const hasMissedNothing = lastAgent.current !== agentId && isCounted && !fetchInfo.loaded;
    if (!hasMissedNothing) fetchMissedLeads();
    lastAgent.current = agentId;
    return () => SseEventBridgeListener.closeConnection();
  }, [agentId, isWanted, store, auth, appState, features]);

  return null;
});
