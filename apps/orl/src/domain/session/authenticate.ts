import { errorReporter } from '@orl/base/analytics/errorReporter';
import { productAnalytics } from '@orl/base/analytics/productAnalytics';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { t } from '@orl/base/texts/t';
import { USER_QUERY } from '@orl/domain/graphql/documents/USER_QUERY';
import type { GraphqlClient } from '@orl/domain/graphql/GraphqlClient';
import { GraphqlFailure } from '@orl/domain/graphql/GraphqlFailure';
import { localize } from '@orl/domain/graphql/localize';
import { showDialog } from '@platform/dialogs';
import type { AlertButton } from 'react-native';
import { forgetAgent } from './signOut';
import { userOf, type Viewer } from './userOf';
import type { User } from './useUser';

type ShowAlert = (
  title: string,
  message: string,
  buttons: AlertButton[],
  options: { cancelable: boolean },
) => void;

/** An alert of the system. */
export const authenticateAlert: ShowAlert = (title, message, buttons, { cancelable }) =>
  showDialog({ title, message, buttons, isCancelable: cancelable });

/** Finds out who is signed in: false for nobody, and for who may not use the app. */
export async function authenticate(client: GraphqlClient, alert: ShowAlert): Promise<User | false> {
  const refuse = () => {
    StringifyAsyncStorage.removeItem(StringifyAsyncStorage.KEY.user).catch(() => {}); // lets nobody in
    alert('', t('no_login_permission'), [{ text: t('ok') }], { cancelable: false });
    return false as const;
  };
  try {
    const { viewer } = await client.query<{ viewer: Viewer | null }>({
      query: USER_QUERY,
      fetchPolicy: 'no-cache',
    });
    if (!viewer) throw new Error('Missing user from response');
    return viewer.permissions?.accessCustomerApp ? welcome(viewer) : refuse();
  } catch (failure) {
    if (!(failure instanceof GraphqlFailure)) throw failure;
    // The client signs the agent out by itself.
    if (failure.networkError?.statusCode === 401) return false;
    // Only this refuses the account; a bad minute of a service is no reason to log in again.
    if (failure.graphQLErrors[0]?.statusCode !== 403) throw failure;
    await forgetAgent();
    return refuse();
  }
}

function welcome(viewer: Viewer) {
  const { id, email, wendleUserName = '', fullName } = viewer;
  StringifyAsyncStorage.setItem(StringifyAsyncStorage.KEY.user, viewer).catch(() => {});
  errorReporter.setUser({ id, email, username: localize(fullName) ?? undefined });
  productAnalytics.setUser(wendleUserName, { agentId: id });
  return userOf(viewer);
}
