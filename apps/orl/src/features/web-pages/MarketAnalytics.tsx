import { AnalyticsString } from '@orl/base/constants/AnalyticsString';
import { t } from '@orl/base/texts/t';
import { Analytics } from '@orl/domain/analytics/Analytics';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { WebPageScreen } from '@orl/domain/web-page/WebPageScreen';
import { useEffect } from 'react';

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
