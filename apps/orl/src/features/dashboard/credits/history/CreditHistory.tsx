import { Button, Header } from '@orl/kit';
import { FilterButton } from '@orl/kit/filter-button';
import { Analytics } from '@orl/shell/analytics/Analytics';
import { useAppContext } from '@orl/shell/app-context';
import { AnalyticsString } from '@orl/shell/constants';
import { DeepLinkHandler } from '@orl/shell/deep-links';
import { RouteNames, VD_EMBEDDED_WEB_VIEW } from '@orl/shell/navigation/routeNames';
import { useBackHandler } from '@orl/shell/navigation/useBackHandler';
import { useIsUnifiedAdProductEnabled } from '@orl/shell/navigation/useIsUnifiedAdProductEnabled';
import { t } from '@orl/shell/texts';
import { Colors } from '@orl/shell/theme';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContentView } from './ContentView';
import type { CreditHistoryParams } from './CreditUsage';

interface Props {
  navigation: { goBack: () => void; navigate: (name: string, params?: object) => void };
  route: { params?: CreditHistoryParams };
}

/** What the agent spent credits on. It belongs to the subscription, wherever it was opened from. */
export function CreditHistory({ navigation, route }: Props) {
  const { filtersState, counter = 0 } = route.params ?? {};
  const isUnified = useIsUnifiedAdProductEnabled();
  const { deskoraUrl } = useAppContext().urls;

  useEffect(() => {
    Analytics.logScreen(AnalyticsString.event.viewScreen, AnalyticsString.screen.creditReporting);
  }, []);

  const goToSubscription = () => navigation.navigate(RouteNames.SubscriptionRouteName);
  useBackHandler(() => {
    goToSubscription();
    return true;
  });

  return (
    <View style={styles.screen}>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <Header
        title={t('credit_history')}
        navigation={navigation}
        headerLeftOnPress={goToSubscription}
        headerRight={
          <FilterButton
            aria-label={t('credit_filters')}
            count={counter}
            onPress={() =>
              navigation.navigate(RouteNames.CreditHistoryFiltersRouteName, { filtersState })
            }
          />
        }
      />
      {isUnified && (
        <Button.Outlined
          title={t('view_totavo_credits_reporting')}
          onPress={() =>
            navigation.navigate(VD_EMBEDDED_WEB_VIEW, {
              uri: `${deskoraUrl}/embedded/v2/reports/totavo-credits`,
            })
          }
          style={styles.report}
        />
      )}
      <ContentView filters={filtersState} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  report: { margin: 16 },
});
