/*
 * Sends a failed operation to the error reporter, then gives the session the chance to sign the
 * agent out. The order matters: a 401 is first noted on the shared session, and the sign-out comes
 * last.
 */
import { errorReporter } from '@orl/base/analytics/errorReporter';
import { session, signOutIfInvalid } from '@orl/domain/session/signOut';
import type { GraphqlFailure } from './GraphqlFailure';

interface Operation {
  query: string;
  variables: Record<string, unknown>;
}

/** Reports a failed operation, and signs the agent out once the service has refused the login. */
export async function handleFailure(failure: GraphqlFailure, { query, variables }: Operation) {
  const { networkError, graphQLErrors } = failure;
  const isRefused = networkError?.statusCode === 401;
  // Has to be set before signOutIfInvalid is called, which is given no argument of its own.
  if (isRefused) session.invalidUser = true;
  const error = graphQLErrors.map(({ message, path }) => ({ message, path: path?.join(', ') }));
  errorReporter.reportHandledException(new Error(isRefused ? refused : nameOf(failure)), {
    extras: { query, variable: variables, ...(!networkError && { error }) },
  });
  // A sign-out that fails is reported as well, so it does not reject handleFailure.
  await signOutIfInvalid().catch(errorReporter.reportHandledException);
}

const refused = '401 - Unauthenticated';

/**
 * One error "x" gives "GraphQL Error - x"; none or several give the bare title.
 */
function nameOf({ networkError, graphQLErrors: [first, ...others] }: GraphqlFailure) {
  if (networkError) return networkError.message;
  return first && others.length === 0 ? `GraphQL Error - ${first.message}` : 'GraphQL Error';
}
