import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { RefreshToken } from '@vd/domain/session/RefreshToken';
import { OTHERS_AUTO_LOGOUT } from '@vd/features/login/events';

/** Keeps the agent logged in, and reports when that has failed. */
export function SessionListener() {
  const { othersAnalytics } = useAnalytics();
  return (
    <RefreshToken
      onAutoLogout={(session) => othersAnalytics.sendAnalytics(OTHERS_AUTO_LOGOUT, session)}
    />
  );
}
