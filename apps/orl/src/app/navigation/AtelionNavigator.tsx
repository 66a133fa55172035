import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import type { ReferenceValue } from '@orl/domain/graphql/ApolloHelper';
import { REFERENCES } from '@orl/domain/graphql/documents/REFERENCES';
import type { GraphqlClient } from '@orl/domain/graphql/GraphqlClient';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import { useEffect } from 'react';
import { Screens } from './Screens';

/** Everything that a signed-in agent can open. */
export function AtelionNavigator() {
  const client = useGraphqlClient();
  useEffect(() => {
    loadReferences(client);
  }, [client]);
  return <Screens />;
}

interface References {
  references: { propertyTypes: ReferenceValue[] };
}

/** Keeps the names of the property types, as a text, for the analytics of searches. */
function formatReference({ references }: References) {
  const { referenceDataPropertyType } = StringifyAsyncStorage.KEY;
  const types = JSON.stringify(references.propertyTypes);
  StringifyAsyncStorage.setItem(referenceDataPropertyType, types).catch(() => {});
  return references;
}

/** Nobody waits for it; the client reports a failure. */
const loadReferences = (client: GraphqlClient) =>
  client.query<References>({ query: REFERENCES }).then(formatReference, () => {});
