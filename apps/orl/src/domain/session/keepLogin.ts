import { refreshedTokens, tokenRecord } from '@core/identity';
import { AgentScope } from '@core/lifecycle';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { signedInSites } from '@orl/domain/web-page/ownSites';
import { pageCookies } from '@platform/web-view/pageCookies';

/** The tokens of a login; each is also the cookie of this name. */
export interface Login {
  auth_at: string;
  auth_idt: string;
  auth_rt: string;
}

const { authToken } = StringifyAsyncStorage.KEY;

/** The refresh tokens that the app has had in this run. Pages that lie open for long still have old ones. */
const known = new Set<string>();

/** Keeps a new or renewed login, for the shell and for the shared features. */
export async function keepLogin({ auth_at, auth_idt, auth_rt }: Login) {
  known.add(auth_rt);
  tokenRecord().set({ accessToken: auth_idt, refreshToken: auth_rt });
  // The first one stands for the cookie when the text is parsed again.
  await StringifyAsyncStorage.setItem(authToken, { auth_at, auth_idt, auth_rt });
}

/** A refresh token works once: what the shared features have been given replaces the shell's own. */
export const followRefreshes = () =>
  refreshedTokens.subscribe(async ({ accessToken, refreshToken }) => {
    const isSameAgent = AgentScope.watch();
    const login = await StringifyAsyncStorage.getItem<Login>(authToken);
    if (!login?.auth_at || !isSameAgent()) return;
    known.add(refreshToken);
    const renewed = { ...login, auth_idt: accessToken, auth_rt: refreshToken };
    await StringifyAsyncStorage.setItem(authToken, renewed);
  });

/** Web pages renew the login by requests of their own. What an open one has by now goes for the app, too. */
export async function takePageLogin() {
  const isSameAgent = AgentScope.watch();
  const login = await StringifyAsyncStorage.getItem<Partial<Login>>(authToken);
  if (!login?.auth_rt) return;
  known.add(login.auth_rt);
  for (const site of signedInSites) {
    const { auth_at, auth_idt, auth_rt } = await pageCookies.read(site);
    if (!isSameAgent()) return;
    if (auth_at && auth_idt && auth_rt && !known.has(auth_rt)) {
      return keepLogin({ auth_at, auth_idt, auth_rt });
    }
  }
}

/** Gives the shared features the shell's login again, or a newer one. Until it is refused, it is as good as before. */
export async function restoreLogin() {
  const login = await StringifyAsyncStorage.getItem<Partial<Login>>(authToken);
  const { auth_idt: accessToken, auth_rt: refreshToken } = login ?? {};
  if (accessToken && refreshToken) tokenRecord().set({ accessToken, refreshToken });
  await takePageLogin();
}
