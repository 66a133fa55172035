import { AnalyticsString } from '@orl/base/constants/AnalyticsString';
import { useDeepLink } from '@orl/base/links/DeepLinkContext';
import { t } from '@orl/base/texts/t';
import { Analytics } from '@orl/domain/analytics/Analytics';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { useTrendwell } from '@orl/domain/session/TrendwellProvider';
import { isExpiryPage, isLoginPage } from '@orl/domain/web-page/ownSites';
import { WebPageScreen } from '@orl/domain/web-page/WebPageScreen';
import { addressBelow } from '@platform/links';
import { useEffect, useMemo } from 'react';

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

/** The page of the watchlists that a link names; the first one without a link that leads there. */
export function trendwellAddress(base: string, link: string | null) {
  if (!link || isExpiryPage(link) || isLoginPage(link)) return base;
  const page = link.replace(/^.*\/trendwell/s, '');
  // With the time in its address the page is not one that the web view has kept.
  return addressBelow(base, `${page}${link.includes('?') ? '&' : '?'}time=${Date.now()}`);
}
