export { ApolloHelper, type ReferenceType, type ReferenceValue } from './ApolloHelper';
export { USER_QUERY } from './documents/USER_QUERY';
export { type FetchPolicy, GraphqlClient } from './GraphqlClient';
export { type GraphqlError, GraphqlFailure } from './GraphqlFailure';
export { useGraphqlClient } from './GraphqlProvider';
export { type LocalizedText, localize } from './localize';
