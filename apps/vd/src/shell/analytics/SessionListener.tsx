import { OTHERS_AUTO_LOGOUT } from '@vd/features/login/events';
import { RefreshToken } from '@vd/state/session/RefreshToken';
import { useAnalytics } from './useAnalytics';

/** Keeps the agent logged in, and reports when that has failed. */
export function SessionListener() {
  const { othersAnalytics } = useAnalytics();
  return (
    <RefreshToken
      onAutoLogout={(session) => othersAnalytics.sendAnalytics(OTHERS_AUTO_LOGOUT, session)}
    />
  );
}
