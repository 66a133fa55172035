import { RequestFailure } from '@vd/base/network/failures';
import type { AppStore } from '@vd/domain/AppStore';
import { reaction } from 'mobx';
import type { Session } from './Session';

/** What the login service answers when a session is over. Anything else is a bad minute of its own. */
const refusals = [400, 401, 403];

/** A web page comes from a shield in front of the service or from a hotspot: the service was not asked. */
function isRefused(failure: unknown) {
  const { status = 0, data } = (failure instanceof RequestFailure && failure.response) || {};
  return refusals.includes(status) && !/^\s*</.test(String(data));
}

/**
 * Renews the session whenever the services refuse its token. Logs the agent out when that is refused,
 * and tells `onAutoLogout` of the lost session before. Returns how to end this.
 */
export const keepSession = (
  { auth, clearStore }: Pick<AppStore, 'auth' | 'clearStore'>,
  onAutoLogout: (session: Session) => void,
) =>
  reaction(
    () => auth.isAccessTokenExpired,
    (isExpired) => {
      const session = auth.data;
      if (!isExpired || !session) return;
      const logOut = () => {
        onAutoLogout(session);
        clearStore();
        auth.hasEnded = true;
      };
      const { refreshTokenExpiresAt } = session;
      if (refreshTokenExpiresAt && new Date(refreshTokenExpiresAt) < new Date()) logOut();
      else {
        auth.refresh(undefined, undefined, () => {
          if (isRefused(auth.refreshStatus.error)) logOut();
          else auth.postponeRefresh();
        });
      }
    },
    { fireImmediately: true },
  );
