interface CookieStore {
  set(address: string, cookie: object): Promise<boolean>;
}

/** Puts cookies into the phone's store, for the site of the address alone. They go with the next logout. */
export async function giveCookies(address: string, cookies: string[]) {
  const store: CookieStore = require('@preeternal/react-native-cookie-manager').default;
  const secure = address.startsWith('https:');
  await Promise.all(
    cookies.map((cookie) => {
      const [name, value] = cookie.split(/=(.*)/s);
      return store.set(address, { name, value, path: '/', secure });
    }),
  );
}
