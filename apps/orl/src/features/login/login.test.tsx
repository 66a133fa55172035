import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { GraphqlFailure } from '@orl/domain/graphql/GraphqlFailure';
import { GraphqlProvider } from '@orl/domain/graphql/GraphqlProvider';
import { AuthenticationHandler } from '@orl/domain/session/AuthenticationHandler';
import { ON_LOGIN_SUCCESS_EVENT, POST_LOGIN_EVENT } from '@orl/domain/session/loginEvents';
import { newClient, sandbox, signIn } from '@orl/testing/sandbox';
import { network } from '@platform/network';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { emailError, validateEmail } from './EmailField';
import { codeOf } from './ERRORS';
import { LoginErrorMessageBox } from './LoginErrorMessageBox';
import { Landing } from './screens/Landing';
import { useLoginError } from './useLoginError';
import { onFetchUserError, onFetchUserSuccess } from './viewerCheck';

const mockMessages: (string | undefined)[] = [];
jest.mock('@platform/dialogs', () => ({
  showDialog: ({ message }: { message?: string }) => mockMessages.push(message),
}));

beforeEach(() => {
  mockMessages.length = 0;
});

test.each([
  ['farah.ismail+my@real-estate.example', true],
  ['farah@localhost', false],
  ['farah..ismail@a.example', false],
  ['', false],
])('"%s" is an email address: %s', (text, isValid) => {
  expect(validateEmail(text)).toBe(isValid);
  expect(emailError(text)).toBe(
    isValid ? undefined : `Please enter ${text ? 'a valid' : 'your'} email address.`,
  );
});

const viewer = { id: '7', email: 'a@b.example', permissions: { accessCustomerApp: true } };

test.each([
  [viewer, true, []],
  [{ ...viewer, emailVerified: false }, false, [expect.stringContaining('is not verified yet')]],
  [{ ...viewer, permissions: {} }, false, [expect.stringContaining('has no access to this app')]],
])('the login of %j goes on: %s', async (given, isWelcome, messages) => {
  const welcomed = jest.fn();
  const subscription = DeviceEventEmitter.addListener(POST_LOGIN_EVENT, welcomed);
  await signIn();

  expect(await onFetchUserSuccess({ viewer: given }, 'http://verify')).toBe(isWelcome);

  expect(welcomed).toHaveBeenCalledTimes(isWelcome ? 1 : 0);
  expect(!!(await AuthenticationHandler.getAuthCookie())).toBe(isWelcome);
  expect(mockMessages).toEqual(messages);
  subscription.remove();
});

const refused = (statusCode: number, ...errors: string[]) =>
  new GraphqlFailure([{ message: 'no', statusCode, errors }]);

test.each([
  [refused(403, 'EXPIRY_CUSTOMER'), true, 0],
  [refused(403, 'PERMISSION_DENY_USING_CUSTOMER_TOOLS'), false, 1],
  [refused(500, 'EXPIRY_CUSTOMER'), undefined, 0],
  [new GraphqlFailure([], { message: 'offline' }), undefined, 0],
])('%j says that the account has expired: %s', async (failure, isExpired, alerts) => {
  const showExpired = jest.fn();
  await signIn();

  const isAnswered = onFetchUserError(failure, showExpired);

  expect(isAnswered).toBe(isExpired !== undefined);
  expect(showExpired).toHaveBeenCalledTimes(isExpired ? 1 : 0);
  await waitFor(() => expect(mockMessages).toHaveLength(alerts));
  await waitFor(async () =>
    expect(!!(await AuthenticationHandler.getAuthCookie())).toBe(!isAnswered),
  );
});

test('who is nobody for the service is told, and can log in again', async () => {
  await signIn();
  await StringifyAsyncStorage.setItem('WasSignedOut', true);
  sandbox.faults.order({ request: 'graphql', status: 200, body: { data: { viewer: null } } });
  render(
    <GraphqlProvider value={newClient()}>
      <Landing navigation={{} as never} />
    </GraphqlProvider>,
  );
  expect(await screen.findByText('Please log in again.')).toBeVisible();
  act(() => DeviceEventEmitter.emit(ON_LOGIN_SUCCESS_EVENT));

  expect(screen.queryByRole('button', { name: 'Log in' })).toBeNull();
  expect(await screen.findByRole('button', { name: 'Log in' })).toBeVisible();
  expect(mockMessages).toEqual(['Something went wrong. Please try again.']);
});

test('who has logged in need not do so again for an answer that got lost', async () => {
  const welcomed = jest.fn();
  const subscription = DeviceEventEmitter.addListener(POST_LOGIN_EVENT, welcomed);
  await signIn();
  sandbox.faults.order({ request: 'graphql', status: 503 });
  render(
    <GraphqlProvider value={newClient()}>
      <Landing navigation={{} as never} />
    </GraphqlProvider>,
  );
  act(() => DeviceEventEmitter.emit(ON_LOGIN_SUCCESS_EVENT));

  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));

  await waitFor(() => expect(welcomed).toHaveBeenCalledTimes(1));
  subscription.remove();
});

test('without a network a login has failed for that, until there is one', async () => {
  const connected = (isConnected: boolean) => ({ isConnected, isInternetReachable: isConnected });
  let report: Parameters<typeof network.subscribe>[0] = () => {};
  jest.spyOn(network, 'state').mockResolvedValue(connected(false));
  jest.spyOn(network, 'subscribe').mockImplementation((listener) => {
    report = listener;
    return () => {};
  });
  const { result } = renderHook(useLoginError);

  await act(() => result.current.showError(new Error('{"code":"ERR_NETWORK"}')));
  expect(result.current.notice).toMatchObject({ error: true, message: 'OFFLINE' });
  act(() => report(connected(true)));
  expect(result.current.notice.error).toBe(false);
});

test('the reason of a refusal is shown for two seconds', () => {
  jest.useFakeTimers();
  const setError = jest.fn();
  const message = codeOf(new Error('{"code":"ERR_USER_NOT_FOUND"}'));
  render(<LoginErrorMessageBox error setError={setError} message={message} />);
  expect(screen.getByText('There is no account with this email address.')).toBeVisible();

  act(() => void jest.advanceTimersByTime(1900));
  expect(setError).not.toHaveBeenCalled();
  act(() => void jest.advanceTimersByTime(700));
  expect(setError).toHaveBeenCalledWith(false);

  expect(codeOf(new Error('no JSON'))).toBeUndefined();
  jest.useRealTimers();
});
