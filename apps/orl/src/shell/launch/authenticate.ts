import { forgetAgent } from '@orl/state/session';
import { showDialog } from '@platform/dialogs';
import type { AlertButton } from 'react-native';
import { errorReporter } from '../analytics/errorReporter';
import { productAnalytics } from '../analytics/productAnalytics';
import { StringifyAsyncStorage } from '../application';
import { type GraphqlClient, GraphqlFailure, localize, USER_QUERY } from '../graphql';
import type { User } from '../providers';
import { t } from '../texts';
import { userOf, type Viewer } from './userOf';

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
    if (failure.graphQLErrors.length === 0) throw failure;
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
