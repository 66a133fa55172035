/*
 * Checks how the login is parsed, stored, renewed and forgotten, against the phone's storage and
 * the token record of the shared features. Both places hold a copy of the tokens, so several tests
 * look at the two together. The last tests concern what signing out removes and what it must
 * leave.
 */
import { refreshedTokens, tokenRecord } from '@core/identity';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { deviceStorage } from '@platform/storage';
import { AuthenticationHandler } from './AuthenticationHandler';
import { formatCookie } from './formatCookie';
import { followRefreshes } from './keepLogin';
import { forgetAgent } from './signOut';

const { getItem, setItem, KEY } = StringifyAsyncStorage;
const login = { auth_at: 'a', auth_idt: 'b', auth_rt: 'c' };

// Both copies of the login are emptied, since either would otherwise carry over into the next
// test.
beforeEach(async () => {
  await deviceStorage.clear();
  tokenRecord().delete();
});

// The comma within the date is followed by "01 Jan", not by a name and "=", so it does not split,
// while the one before "auth_rt=" does. Only the first "=" ends a name, hence "a=b==" stays whole.
// "Secure" has no value and is dropped. In the second row the later "_a" wins.
test.each([
  [
    'auth_at=a=b==; Expires=Fri, 01 Jan 2027 00:00:00 GMT; Path=/; Secure, auth_rt=c',
    {
      auth_at: { value: 'a=b==', expires: 'Fri, 01 Jan 2027 00:00:00 GMT', path: '/' },
      auth_rt: { value: 'c' },
    },
  ],
  ['_a=1, _a=2, auth=x, authExtra=y', { _a: { value: '2' } }],
])('"%s" holds the cookies %j', (text, cookies) => {
  expect(formatCookie(text)).toEqual(cookies);
});

test('the login travels as cookies, which a reply renews only as a whole', async () => {
  expect(await AuthenticationHandler.getAuthCookie()).toBeNull();
  expect(await AuthenticationHandler.getIdTokenFromAuthCookie()).toBeNull();

  const store = AuthenticationHandler.storeAuthCookieFromHeaders;
  await store({ 'set-cookie': 'auth_rt=c, auth_idt=b, auth_at=a; Path=/' });
  // This reply lacks auth_idt and the next has no cookies at all; neither may disturb the three
  // tokens stored before.
  await store({ 'set-cookie': 'auth_at=new, auth_rt=new' });
  await store({});

  expect(await AuthenticationHandler.getAuthCookie()).toEqual({
    cookie: 'auth_at=a;auth_idt=b;auth_rt=c;',
  });
  expect(await AuthenticationHandler.getIdTokenFromAuthCookie()).toBe('b');
  expect(tokenRecord().get()).toEqual({ accessToken: 'b', refreshToken: 'c' });

  await AuthenticationHandler.clearToken();
  expect(await getItem(KEY.authToken)).toEqual({});
  expect(await AuthenticationHandler.getAuthCookie()).toBeNull();
});

test('what is stored comes back, also when others have stored it as plain text', async () => {
  await setItem(KEY.hideSubWarning, false);
  await deviceStorage.setItem('plain', 'no JSON');

  expect(await getItem('plain')).toBe('no JSON');
  expect(await getItem('never')).toBeNull();
  const items = await StringifyAsyncStorage.multiGet<unknown>([
    [KEY.hideSubWarning, true],
    ['plain', ''],
  ]);
  expect([...items]).toEqual([
    [KEY.hideSubWarning, true],
    ['plain', 'no JSON'],
  ]);
});

test('tokens that arrive while the agent logs out do not bring the login back', async () => {
  await setItem(KEY.authToken, login);
  const subscription = followRefreshes();

  // The listener notes the current agent before it reads the storage, so the sign-out that follows
  // overtakes it while it waits. It then finds no login or another agent, and writes nothing.
  refreshedTokens.next({ accessToken: 'new', refreshToken: 'new' });
  await forgetAgent();

  expect(await getItem(KEY.authToken)).toBeNull();
  subscription.unsubscribe();
});

test('signing out leaves what belongs to the phone', async () => {
  await StringifyAsyncStorage.multiSet([
    [KEY.authToken, login],
    [KEY.notificationPermissionPrompted, true],
    [KEY.uuid, 'id'],
  ]);
  tokenRecord().set({ accessToken: 'b', refreshToken: 'c' });

  await StringifyAsyncStorage.clearToken();

  const stored = [KEY.authToken, KEY.notificationPermissionPrompted, KEY.uuid].map((key) =>
    getItem(key),
  );
  // The id by which support finds the phone survives; the login and the answered prompt do not.
  expect(await Promise.all(stored)).toEqual([null, null, 'id']);
  expect(tokenRecord().get()).toBeUndefined();
});
