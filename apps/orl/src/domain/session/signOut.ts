import { AgentScope } from '@core/lifecycle';
import { errorReporter } from '@orl/base/analytics/errorReporter';
import { productAnalytics } from '@orl/base/analytics/productAnalytics';
import { Application } from '@orl/base/application/Application';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { AuthenticationHandler } from './AuthenticationHandler';

/** Forgets who is signed in, on the phone and towards the services that follow the agent. */
export async function forgetAgent() {
  const emptied = AgentScope.empty().catch(errorReporter.reportHandledException);
  await StringifyAsyncStorage.clearToken();
  await emptied;
  errorReporter.setUser();
  productAnalytics.clearUser();
}

let leaving: Promise<void> | undefined;

/** Leaves, and starts the app again: it alone empties contexts, flags and open screens. */
export function signOut() {
  leaving ??= forgetAgent()
    .then(Application.restart)
    .finally(() => {
      leaving = undefined;
    });
  return leaving;
}

/** Whether the service has refused the login of this run. */
export const session = { invalidUser: false };

/** To be called at every failure: with a refused login there is no point in going on. */
export async function signOutIfInvalid() {
  if (!session.invalidUser || !(await AuthenticationHandler.getAuthCookie())) return;
  await StringifyAsyncStorage.setItem(wasSignedOut, true).catch(() => {});
  await signOut();
}

const wasSignedOut = 'WasSignedOut';

/** Whether the agent has to log in again without having asked for it; to be told once. */
export async function takeSignedOut() {
  const isSignedOut = await StringifyAsyncStorage.getItem<boolean>(wasSignedOut);
  if (isSignedOut) await StringifyAsyncStorage.removeItem(wasSignedOut);
  return !!isSignedOut;
}
