import { refreshedTokens, tokenRecord } from '@core/identity';
import { AgentScope } from '@core/lifecycle';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { pageCookies } from '@platform/web-view/pageCookies';

/** The tokens of a login; each is also the cookie of this name. */
export interface Login {
  auth_at: string;
  auth_idt: string;
  auth_rt: string;
}

const { authToken } = StringifyAsyncStorage.KEY;

/** Keeps a new or renewed login, for the shell and for the shared features. */
export async function keepLogin({ auth_at, auth_idt, auth_rt }: Login) {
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
    const renewed = { ...login, auth_idt: accessToken, auth_rt: refreshToken };
    await StringifyAsyncStorage.setItem(authToken, renewed);
  });

/**
 * Web pages renew the login by requests of their own. What the one at the address has by now goes for the app,
 * too, if the app still holds the login of these cookies.
 */
export async function takePageLogin(address: string, cookies: string) {
  const isSameAgent = AgentScope.watch();
  const { auth_at, auth_idt, auth_rt } = await pageCookies.read(address);
  if (!auth_at || !auth_idt || !auth_rt || cookies.includes(auth_rt)) return;
  const held = await StringifyAsyncStorage.getItem<Partial<Login>>(authToken);
  if (!held?.auth_rt || !cookies.includes(held.auth_rt) || !isSameAgent()) return;
  await keepLogin({ auth_at, auth_idt, auth_rt });
}

/** Gives the shared features the shell's login again. Until it is refused, it is as good as before. */
export async function restoreLogin() {
  const login = await StringifyAsyncStorage.getItem<Partial<Login>>(authToken);
  const { auth_idt: accessToken, auth_rt: refreshToken } = login ?? {};
  if (accessToken && refreshToken) tokenRecord().set({ accessToken, refreshToken });
}
