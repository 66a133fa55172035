interface CookieStore {
  set(address: string, cookie: object): Promise<boolean>;
  get(address: string): Promise<Record<string, { value: string }>>;
}

const store = (): CookieStore => require('@preeternal/react-native-cookie-manager').default;

/** A page that is still open at a logout may leave its agent's cookies to the next run. */
let areOfThisRun = false;

/** The phone's own cookies of web pages. They go with the next logout. */
export const pageCookies = {
  /** Each as a name, "=" and the value, for the site of the address alone. */
  async give(address: string, cookies: string[]) {
    const secure = address.startsWith('https:');
    await Promise.all(
      cookies.map((cookie) => {
        const [name, value] = cookie.split(/=(.*)/s);
        return store().set(address, { name, value, path: '/', secure });
      }),
    );
    areOfThisRun = true;
  },

  /** By their names, as the site has left them; none before any were given. */
  async read(address: string): Promise<Partial<Record<string, string>>> {
    if (!areOfThisRun) return {};
    const cookies = Object.entries(await store().get(address));
    return Object.fromEntries(cookies.map(([name, { value }]) => [name, value]));
  },
};
