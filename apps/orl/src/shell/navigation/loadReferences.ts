import { StringifyAsyncStorage } from '../application';
import type { GraphqlClient } from '../graphql';
import type { ReferenceValue } from '../graphql/ApolloHelper';
import { REFERENCES } from '../graphql/documents/REFERENCES';

interface References {
  references: { propertyTypes: ReferenceValue[] };
}

/** Keeps the names of the property types, as a text, for the analytics of searches. */
export function formatReference({ references }: References) {
  const { referenceDataPropertyType } = StringifyAsyncStorage.KEY;
  const types = JSON.stringify(references.propertyTypes);
  StringifyAsyncStorage.setItem(referenceDataPropertyType, types).catch(() => {});
  return references;
}

/** Nobody waits for it; the client reports a failure. */
export const loadReferences = (client: GraphqlClient) =>
  client.query<References>({ query: REFERENCES }).then(formatReference, () => {});
