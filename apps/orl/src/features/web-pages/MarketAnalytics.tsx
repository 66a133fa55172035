import { Analytics } from '@orl/shell/analytics/Analytics';
import { useAppContext } from '@orl/shell/app-context';
import { AnalyticsString } from '@orl/shell/constants';
import { t } from '@orl/shell/texts';
import { useEffect } from 'react';
import { WebPageScreen } from './WebPageScreen';

interface Props {
  navigation: { goBack: () => void };
}

export function MarketAnalytics({ navigation }: Props) {
  const { marketAnalytics } = useAppContext().urls;
  useEffect(() => {
    Analytics.logScreen(AnalyticsString.event.viewScreen, AnalyticsString.screen.marketAnalytics);
  }, []);
  return (
    <WebPageScreen
      navigation={navigation}
      title={t('market_analytics')}
      headerLeftIcon="close"
      urlString={marketAnalytics}
    />
  );
}
