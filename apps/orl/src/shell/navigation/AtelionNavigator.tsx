import { useEffect } from 'react';
import { useGraphqlClient } from '../graphql';
import { loadReferences } from './loadReferences';
import { Screens } from './Screens';

/** Everything that a signed-in agent can open. */
export function AtelionNavigator() {
  const client = useGraphqlClient();
  useEffect(() => {
    loadReferences(client);
  }, [client]);
  return <Screens />;
}
