import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import type { NewLead } from '@orl/domain/lead/Lead';
import { AuthenticationHandler } from '@orl/domain/session/AuthenticationHandler';
import type { User } from '@orl/domain/session/useUser';
import { type EventStream, openEventStream } from '@platform/event-stream';
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { useLeadManagement } from '../state/LeadManagementProvider';

/** How long the service may be silent, before it answers and after a heartbeat, in milliseconds. */
const patience = 18_000;
const maxRetries = 5;

/** Read for each connection: the login may have been renewed since the last one. */
async function readQuery() {
  const user = await StringifyAsyncStorage.getItem<User>(StringifyAsyncStorage.KEY.user);
  const token = await AuthenticationHandler.getIdTokenFromAuthCookie();
  if (!user?.id || !token) return null;
  return `agentId=${encodeURIComponent(user.id)}&jwt=${encodeURIComponent(token)}`;
}

function readLeads(data: string): NewLead[] | null {
  try {
    const leads: unknown = JSON.parse(data);
    return Array.isArray(leads) ? leads : null;
  } catch {
    return null;
  }
}

/**
 * Hears of new leads while it is enabled and the app is in the foreground. Waits longer before each
 * new try, and gives up after the last one, until the agent returns to the app.
 */
export function useSseEventBridgeListener(enabled: boolean, onOpen?: () => void) {
  const { leadManagement } = useAppContext().urls;
  const { setNewLeadEventDetails } = useLeadManagement();
  const [isInForeground, setInForeground] = useState(AppState.currentState === 'active');
  const [retryAttempts, setRetryAttempts] = useState(0);
  const [connection, connectAgain] = useReducer((count: number) => count + 1, 0);
  const timeoutRef = useRef<ReturnType<typeof setTimeout>>(undefined);
  const retryRef = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) =>
      setInForeground(state === 'active'),
    );
    return () => subscription.remove();
  }, []);

  const isWanted = enabled && isInForeground;
  useEffect(() => {
    if (isWanted) setRetryAttempts(0);
  }, [isWanted]);

  const hear = useEffectEvent(() => {
    setRetryAttempts(0);
    onOpen?.();
  });
  const retry = useEffectEvent((hasEnded: boolean) => {
    clearTimeout(retryRef.current);
    // Each stream that opens sets the tries back: one that ends at once would be asked for without end.
    if (hasEnded) {
      retryRef.current = setTimeout(connectAgain, patience);
      return;
    }
    if (retryAttempts >= maxRetries) return;
    retryRef.current = setTimeout(
      () => {
        setRetryAttempts(retryAttempts + 1);
        connectAgain();
      },
      2 ** retryAttempts * 1000,
    );
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new try is a new connection
  useEffect(() => {
    if (!isWanted) return;
    let stream: EventStream | undefined;
    let isOver = false;
    const lose = (hasEnded = false) => {
      stream?.close();
      clearTimeout(timeoutRef.current);
      retry(hasEnded);
    };
    const connect = (query: string | null) => {
      if (!query || isOver) return;
      const awaitSign = () => {
        clearTimeout(timeoutRef.current);
        timeoutRef.current = setTimeout(lose, patience);
      };
      awaitSign();
      stream = openEventStream(`${leadManagement}/sse/event-bridge?${query}`, {
        on: {
          NEW_LEAD(data) {
            const leads = readLeads(data);
            if (leads) setNewLeadEventDetails(leads);
          },
          heartbeat: awaitSign,
        },
        onOpen: () => {
          clearTimeout(timeoutRef.current);
          hear();
        },
        onError: ({ hasEnded }) => lose(hasEnded),
      });
    };
    readQuery().then(connect, () => {});
    return () => {
      isOver = true;
      stream?.close();
      setNewLeadEventDetails([]);
      clearTimeout(timeoutRef.current);
      clearTimeout(retryRef.current);
    };
  }, [isWanted, leadManagement, setNewLeadEventDetails, connection]);

  return { retryAttempts, timeoutRef };
}
