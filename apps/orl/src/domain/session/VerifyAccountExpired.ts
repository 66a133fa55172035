import type { GraphqlError } from '@orl/domain/graphql/GraphqlFailure';

/** Whether an operation failed because the agent's subscription has ended. */
export const VerifyAccountExpired = (error?: { graphQLErrors?: GraphqlError[] } | null) =>
  error?.graphQLErrors?.[0]?.errors?.[0] === 'EXPIRY_CUSTOMER';

/** A 403 of another kind refuses an operation, not the account. */
export const isAccountExpired = (graphQLErrors: GraphqlError[]) =>
  graphQLErrors[0]?.statusCode === 403 && VerifyAccountExpired({ graphQLErrors });
