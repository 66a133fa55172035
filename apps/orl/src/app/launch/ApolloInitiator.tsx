import { AnalyticsProvider } from '@orl/domain/analytics/AnalyticsProvider';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { GraphqlClient } from '@orl/domain/graphql/GraphqlClient';
import { GraphqlProvider } from '@orl/domain/graphql/GraphqlProvider';
import { useMemo } from 'react';
import { Bootstrap } from './Bootstrap';

/** Brings the services of the brand to every screen. */
export function ApolloInitiator() {
  const { uri, xSource, xMarket, fetchPolicy } = useAppContext().apolloClientConfig;
  const client = useMemo(
    () => new GraphqlClient({ uri, xSource, xMarket, fetchPolicy }),
    [uri, xSource, xMarket, fetchPolicy],
  );
  return (
    <AnalyticsProvider>
      <GraphqlProvider value={client}>
        <Bootstrap />
      </GraphqlProvider>
    </AnalyticsProvider>
  );
}
