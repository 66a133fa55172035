import type { VerifiedAgentHandle } from '@feature/verified-agent';
import { ErrorView, Progress } from '@orl/kit';
import { ExpiredAccount } from '@orl/kit/expired-account';
import { Analytics } from '@orl/shell/analytics/Analytics';
import { AnalyticsString } from '@orl/shell/constants';
import { DeepLinkHandler } from '@orl/shell/deep-links';
import { ApolloHelper } from '@orl/shell/graphql';
import { t } from '@orl/shell/texts';
import { Colors } from '@orl/shell/theme';
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { RefreshControl, ScrollView, StyleSheet } from 'react-native';
import { DashboardContent } from './DashboardContent';
import { useContract } from './data/useContract';
import { useDashboard } from './data/useDashboard';

/** How the agent's business stands. Credits may have been spent whenever the agent comes back. */
export function Dashboard({ route }: { route: object }) {
  const { loading, refreshing, data, error, accountExpired, load, refresh } = useDashboard();
  const { contract, loadContract } = useContract();
  const verification = useRef<VerifiedAgentHandle>(null);

  useEffect(() => {
    load();
  }, [load]);
  useFocusEffect(loadContract);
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
      style={styles.screen}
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
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, justifyContent: 'center', paddingBottom: 16 },
  rest: { flex: 1, backgroundColor: Colors.white },
});
