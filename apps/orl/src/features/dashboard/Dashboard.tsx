import { useVisit } from '@core/navigation';
import type { VerifiedAgentHandle } from '@feature/verified-agent';
import { AnalyticsString } from '@orl/base/constants/AnalyticsString';
import { DeepLinkHandler } from '@orl/base/links/DeepLinkHandler';
import { t } from '@orl/base/texts/t';
import { Pieces } from '@orl/base/theme/Pieces';
import { Analytics } from '@orl/domain/analytics/Analytics';
import { useContract } from '@orl/domain/contract/useContract';
import { useDashboard } from '@orl/domain/contract/useDashboard';
import { ApolloHelper } from '@orl/domain/graphql/ApolloHelper';
import { ErrorView } from '@orl/kit/ErrorView';
import { ExpiredAccount } from '@orl/kit/ExpiredAccount';
import { Progress } from '@orl/kit/Progress';
import { useEffect, useRef } from 'react';
import { RefreshControl, ScrollView, StyleSheet } from 'react-native';
import { DashboardContent } from './DashboardContent';

/** How the agent's business stands. Credits may have been spent whenever the agent comes back. */
export function Dashboard({ route }: { route: object }) {
  const { loading, refreshing, data, error, accountExpired, load, refresh } = useDashboard();
  const { contract, loadContract } = useContract();
  const verification = useRef<VerifiedAgentHandle>(null);

  useVisit(() => {
    load();
    loadContract();
  });
  useEffect(() => {
    Analytics.logScreen(AnalyticsString.event.viewScreen, AnalyticsString.screen.dashboard);
  }, []);

  function refreshAll() {
    refresh();
    loadContract();
    verification.current?.refresh();
  }

  if (loading) return <Progress style={styles.rest} />;
  return (
    <ScrollView
      style={Pieces.screen}
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refreshAll} />}
    >
      <DeepLinkHandler route={route} />
      {accountExpired && <ExpiredAccount />}
      {error && (
        <ErrorView
          style={styles.rest}
          title={ApolloHelper.getErrorMessage({ graphQLErrors: error })}
          actionLabel={t('try_again')}
          action={refreshAll}
        />
      )}
      {data && <DashboardContent data={data} contract={contract} verification={verification} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingBottom: 16 },
  rest: Pieces.screen,
});
