import { useAppStateUtils } from '@core/lifecycle';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import {
  kelpioAccessAgentIdAtom,
  kelpioHasAccessAtom,
  refreshKelpioAccessAtom,
  syncKelpioAccessAtom,
} from './accessAtoms';

/** Whether the service grants the agent the transaction data; nothing until it has said so. */
export function useKelpioAccess(agentId?: string | number) {
  const setAgentId = useSetAtom(kelpioAccessAgentIdAtom);
  const refresh = useSetAtom(refreshKelpioAccessAtom);
  const sync = useSetAtom(syncKelpioAccessAtom);
  const hasAccess = useAtomValue(kelpioHasAccessAtom);

  useEffect(() => {
    if (agentId !== undefined && agentId !== '') setAgentId(String(agentId));
  }, [agentId, setAgentId]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: every new answer is kept
  useEffect(() => sync(), [hasAccess, sync]);

  useAppStateUtils(refresh);
  return hasAccess;
}
