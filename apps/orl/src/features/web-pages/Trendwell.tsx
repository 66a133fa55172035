import { Analytics } from '@orl/shell/analytics/Analytics';
import { useAppContext } from '@orl/shell/app-context';
import { AnalyticsString } from '@orl/shell/constants';
import { useDeepLink } from '@orl/shell/deep-links';
import { useTrendwell } from '@orl/shell/providers';
import { t } from '@orl/shell/texts';
import { useEffect, useMemo } from 'react';
import { trendwellAddress } from './trendwellAddress';
import { WebPageScreen } from './WebPageScreen';

interface Props {
  navigation: { goBack: () => void };
}

/** The agent's watchlists, at the page that a link has named. */
export function Trendwell({ navigation }: Props) {
  const { trendwell } = useAppContext().urls;
  const { rvxLink, updateRvxLink } = useDeepLink();
  const { fetchUnreadNotificationsCount } = useTrendwell();
  const address = useMemo(() => trendwellAddress(trendwell, rvxLink), [trendwell, rvxLink]);

  useEffect(() => {
    Analytics.logScreen(AnalyticsString.event.viewScreen, AnalyticsString.screen.trendwell);
    return () => updateRvxLink('');
  }, [updateRvxLink]);
  // Whichever way the agent leaves, the menu is to know what they have read.
  useEffect(() => () => void fetchUnreadNotificationsCount(), [fetchUnreadNotificationsCount]);

  return (
    <WebPageScreen
      navigation={navigation}
      title={t('trendwell')}
      headerLeftIcon="close"
      urlString={address}
    />
  );
}
