import { createContext, type PropsWithChildren, useContext, useMemo } from 'react';
import { useAppStates } from './AppStateProvider';
import { useFeatureToggle } from './FeatureToggleContext';
import { isUserSignedUpAfterTWRelease } from './isUserSignedUpAfterTWRelease';
import { useGetUnreadNotificationsCount } from './useGetUnreadNotificationsCount';
import { useUser } from './useUser';

interface Trendwell extends ReturnType<typeof useGetUnreadNotificationsCount> {
  /** Whether the menu button is marked: something is unread, or new to the agent. */
  showMenuBadge: boolean;
}

const TrendwellContext = createContext<Trendwell | null>(null);

export function TrendwellProvider({ children }: PropsWithChildren) {
  const { user } = useUser();
  const isEnabled = !!useFeatureToggle().featureFlag?.enableTrendwell;
  const { showTrendwellIntroPopup } = useAppStates();
  const { unreadNotificationsCount, fetchUnreadNotificationsCount } =
    useGetUnreadNotificationsCount();
  const isIntroDue = showTrendwellIntroPopup && !isUserSignedUpAfterTWRelease(user);
  const showMenuBadge = isEnabled && (unreadNotificationsCount.unread > 0 || isIntroDue);

  const value = useMemo(
    () => ({ unreadNotificationsCount, fetchUnreadNotificationsCount, showMenuBadge }),
    [unreadNotificationsCount, fetchUnreadNotificationsCount, showMenuBadge],
  );
  return <TrendwellContext value={value}>{children}</TrendwellContext>;
}

export function useTrendwell() {
  const trendwell = useContext(TrendwellContext);
  if (!trendwell) throw new Error('useTrendwell must be used within a TrendwellProvider');
  return trendwell;
}
