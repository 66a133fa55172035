import type { GraphqlError } from '@orl/domain/graphql/GraphqlFailure';

/** Whether an operation failed because the agent's subscription has ended. */
export const VerifyAccountExpired = (error?: { graphQLErrors?: GraphqlError[] } | null) =>
  error?.graphQLErrors?.[0]?.errors?.[0] === 'EXPIRY_CUSTOMER';
