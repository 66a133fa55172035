/*
 * Decides, once the viewer has been fetched or refused, whether a new login may stand. A refused
 * login is ended through `logout`, and its dialog waits until the agent is forgotten. An accepted
 * viewer is stored, named to the error reporter and announced by an event.
 */
import { errorReporter } from '@orl/base/analytics/errorReporter';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { t } from '@orl/base/texts/t';
import type { GraphqlFailure } from '@orl/domain/graphql/GraphqlFailure';
import { localize } from '@orl/domain/graphql/localize';
import { POST_LOGIN_EVENT, type PostLogin } from '@orl/domain/session/loginEvents';
import { forgetAgent } from '@orl/domain/session/signOut';
import { userOf, type Viewer } from '@orl/domain/session/userOf';
import { showDialog } from '@platform/dialogs';
import { links } from '@platform/links';
import { DeviceEventEmitter } from 'react-native';
import { ERRORS } from './ERRORS';

/** Ends a login that may not go on; the agent can try another at once. */
export const logout = (next?: () => void) => forgetAgent().then(next);

const showUnverifiedUserAlert = (address: string) =>
  showDialog({
    title: t('account_verification'),
    message: t('description_unverified'),
    buttons: [
      { text: t('cancel') },
      { text: t('yes_proceed'), onPress: () => void links.open(address) },
    ],
  });

export const showNoPermissionAlert = () =>
  showDialog({ title: '', message: t('no_login_permission'), buttons: [{ text: t('ok') }] });

/** Lets a new login in, if it belongs to an agent. Email addresses are verified at `address`. */
export async function onFetchUserSuccess({ viewer }: { viewer: Viewer }, address: string) {
  // Picks the dialog without showing it yet. Just an explicit false counts as unverified; a
  // missing value passes. A viewer who is unverified and also lacks the permission gets the
  // verification dialog alone.
  const refusal =
    (viewer.emailVerified === false && (() => showUnverifiedUserAlert(address))) ||
    (!viewer.permissions?.accessCustomerApp && showNoPermissionAlert);
  if (refusal) {
    // Awaited, so the caller hears false after the login has ended. The dialog is the callback
    // that runs then.
    await logout(refusal);
    return false;
  }

  // Not awaited, and a failed write is ignored: the login goes on without the stored copy.
  StringifyAsyncStorage.setItem(StringifyAsyncStorage.KEY.user, viewer).catch(() => {});
  const { id, email, fullName, spotQlxId: qlxId } = viewer;
  const username = localize(fullName) ?? undefined;
  errorReporter.setUser({ id, email, username, qlxId });
  DeviceEventEmitter.emit(POST_LOGIN_EVENT, userOf(viewer) satisfies PostLogin);
  return true;
}

/** Answers the refusals that say something of the account. False for any other failure. */
export function onFetchUserError(failure: GraphqlFailure, showExpired: (isExpired: true) => void) {
  const [first] = failure.graphQLErrors;
  // Just the first error counts, and its inner code is read for status 403 alone; otherwise the
  // code is undefined and the function answers false.
  const code = first?.statusCode === 403 ? first.errors?.[0] : undefined;
  if (code === ERRORS.PERMISSION_DENY_USING_CUSTOMER_TOOLS) logout(showNoPermissionAlert);
  else if (code === ERRORS.EXPIRY_CUSTOMER) {
    logout();
    showExpired(true);
  } else return false;
  return true;
}
