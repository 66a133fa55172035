import type { GraphqlError } from '@orl/domain/graphql/GraphqlFailure';
import { VerifyAccountExpired } from '@orl/domain/session/VerifyAccountExpired';

/** A 403 of another kind refuses an operation, not the account. */
export const isAccountExpired = (graphQLErrors: GraphqlError[]) =>
  graphQLErrors[0]?.statusCode === 403 && VerifyAccountExpired({ graphQLErrors });
