import { useMemo } from 'react';
import { AnalyticsProvider } from '../analytics/AnalyticsProvider';
import { useAppContext } from '../app-context';
import { Bootstrap } from '../launch/Bootstrap';
import { GraphqlClient } from './GraphqlClient';
import { GraphqlProvider } from './GraphqlProvider';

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
