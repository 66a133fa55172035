/*
 * Lays out the credit history screen: a header with a filter button, a report button for agents
 * with the unified ad product, and ContentView with the entries. The filters are kept in the route
 * parameters and not in state here; they go down to ContentView and along to the filter screen.
 * Both the header's left button and the back handler lead to the subscription screen, not to the
 * previous one.
 */
import { AnalyticsString } from '@orl/base/constants/AnalyticsString';
import { DeepLinkHandler } from '@orl/base/links/DeepLinkHandler';
import { RouteNames, VD_EMBEDDED_WEB_VIEW } from '@orl/base/navigation/routeNames';
import { useBackHandler } from '@orl/base/navigation/useBackHandler';
import { t } from '@orl/base/texts/t';
import { Pieces } from '@orl/base/theme/Pieces';
import { Analytics } from '@orl/domain/analytics/Analytics';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { useIsUnifiedAdProductEnabled } from '@orl/domain/session/useUser';
import { Button } from '@orl/kit/Button';
import { FilterButton } from '@orl/kit/FilterButton';
import { Header } from '@orl/kit/Header';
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
  // Opened without parameters, the screen passes no filters on, so useCreditUsage falls back to
  // its own month, and the button counts 0.
  const { filtersState, counter = 0 } = route.params ?? {};
  const isUnified = useIsUnifiedAdProductEnabled();
  const { deskoraUrl } = useAppContext().urls;

  // The empty dependency list logs one view per mount; new filters in the route do not log
  // another.
  useEffect(() => {
    Analytics.logScreen(AnalyticsString.event.viewScreen, AnalyticsString.screen.creditReporting);
  }, []);

  const goToSubscription = () => navigation.navigate(RouteNames.SubscriptionRouteName);
  // Returning true marks the press as handled, as with React Native's BackHandler, so that the
  // default step back does not follow the navigation.
  useBackHandler(() => {
    goToSubscription();
    return true;
  });

  return (
    <View style={Pieces.screen}>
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
  report: { margin: 16 },
});
