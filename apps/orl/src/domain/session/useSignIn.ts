import { lostLogins, refreshes } from '@core/identity';
import { Newest } from '@core/lifecycle';
import { productAnalytics } from '@orl/base/analytics/productAnalytics';
import { Application } from '@orl/base/application/Application';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { AuthenticationHandler } from './AuthenticationHandler';
import { authenticate, authenticateAlert } from './authenticate';
import { ensureSupportId } from './ensureSupportId';
import { inTime } from './inTime';
import { restoreLogin } from './keepLogin';
import { POST_LOGIN_EVENT, type PostLogin } from './loginEvents';
import { userOf, type Viewer } from './userOf';
import type { User } from './useUser';

/** In milliseconds. */
const pause = 5_000;

/** Whose the stored login was at the last launch. */
async function remember(): Promise<User | false> {
  const { getItem, KEY } = StringifyAsyncStorage;
  const viewer = await getItem<Viewer>(KEY.user).catch(() => null);
  return !!viewer?.permissions?.accessCustomerApp && userOf(viewer);
}

/** Who is signed in: false for nobody, nothing until it is known. */
export function useSignIn() {
  const client = useGraphqlClient();
  const [user, setUser] = useState<User | false>();
  /** The service has said who it is. */
  const [isConfirmed, setConfirmed] = useState(false);
  /** How often it did not. */
  const [unanswered, setUnanswered] = useState(0);
  const [logins] = useState(() => new Newest());
  /** Let in by what the last launch knew: only a new start leads out. */
  const isInside = useRef(false);

  const enterAs = (found: User | false) => {
    isInside.current = !!found;
    setUser(found);
  };

  const alert: typeof authenticateAlert = (title, message, buttons, options) => {
    const onPress = isInside.current ? () => void Application.restart() : undefined;
    authenticateAlert(
      title,
      message,
      buttons.map((button) => ({ ...button, onPress })),
      options,
    );
  };

  const check = useEffectEvent(async () => {
    const isNewest = logins.follow();
    if (!(await AuthenticationHandler.getAuthCookie())) return enterAs(false);
    const answer = authenticate(client, alert);
    try {
      if (!isInside.current) {
        const found = await inTime(answer, remember);
        // The agent may have signed in by hand meanwhile, as somebody else.
        if (isNewest()) enterAs(found);
      }
      const found = await answer;
      if (!isNewest()) return;
      setConfirmed(true);
      if (found) enterAs(found);
    } catch {
      if (!isNewest()) return;
      if (!isInside.current) enterAs(await remember());
      setUnanswered((count) => count + 1);
    }
  });

  /** The service has just said who it is. */
  const enter = useEffectEvent((agent: PostLogin) => {
    logins.begin();
    productAnalytics.setUser(agent.wendleUserName ?? '', { agentId: agent.id });
    setConfirmed(true);
    enterAs(agent);
  });

  useEffect(() => {
    // The sign-in puts the agent in the place of the phone's own id.
    ensureSupportId()
      .catch(() => {})
      .then(() => check());
    const subscription = DeviceEventEmitter.addListener(POST_LOGIN_EVENT, (event) => enter(event));
    const losses = lostLogins.subscribe(() => {
      setConfirmed(false);
      // As a turn: the refused request waits for it before it gives up.
      refreshes
        .run(restoreLogin)
        .catch(() => {})
        .then(() => check());
    });
    return () => {
      subscription.remove();
      losses.unsubscribe();
    };
  }, []);

  // Who starts without a network, or with a poor one, need not do anything when it is back.
  useEffect(() => {
    if (!unanswered || isConfirmed) return;
    const waiting = setTimeout(() => check(), pause * Math.min(unanswered, 6));
    return () => clearTimeout(waiting);
  }, [unanswered, isConfirmed]);

  return { user, setUser, isConfirmed };
}
