import type { AppStore } from '@vd/domain/AppStore';
import { reaction } from 'mobx';
import type { Session } from './Session';

/**
 * Renews the session whenever the services refuse its token. Logs the agent out when it cannot be
 * renewed, and tells `onAutoLogout` of the lost session before. Returns how to end this.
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
      };
      const { refreshTokenExpiresAt } = session;
      if (refreshTokenExpiresAt && new Date(refreshTokenExpiresAt) < new Date()) logOut();
      else auth.refresh(undefined, undefined, logOut);
    },
    { fireImmediately: true },
  );
