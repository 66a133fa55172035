import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { formatCookie } from './formatCookie';
import { keepLogin } from './keepLogin';

const { authToken } = StringifyAsyncStorage.KEY;

/** The login as the cookies that requests of the shell carry. */
export const AuthenticationHandler = {
  /** The header of a request in the agent's name; null when nobody is signed in. */
  async getAuthCookie() {
    try {
      const login = await StringifyAsyncStorage.getItem<Record<string, string>>(authToken);
      const cookie = Object.entries(login ?? {})
        .map(([name, value]) => `${name}=${value};`)
        .join('');
      return cookie ? { cookie } : null;
    } catch {
      return null;
    }
  },

  async getIdTokenFromAuthCookie() {
    const header = await AuthenticationHandler.getAuthCookie();
    return formatCookie(header?.cookie ?? '').auth_at?.auth_idt ?? null;
  },

  /** Takes a renewed login from the headers of a reply, if all of it is there. */
  async storeAuthCookieFromHeaders(headers: Record<string, string>) {
    const { auth_at, auth_idt, auth_rt } = formatCookie(headers['set-cookie'] ?? '');
    if (!auth_at || !auth_idt || !auth_rt) return;
    await keepLogin({ auth_at: auth_at.value, auth_idt: auth_idt.value, auth_rt: auth_rt.value });
  },

  async storeAuthCookieFromWebCookie(key: string, value: unknown) {
    if (key) await StringifyAsyncStorage.setItem(key, value);
  },

  /** Leaves an empty login in the place of the stored one. */
  async clearToken() {
    if (await StringifyAsyncStorage.getItem(authToken)) {
      await StringifyAsyncStorage.setItem(authToken, {});
    }
  },
};
