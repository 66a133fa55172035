import { notices } from '@core/notices/tell';
import { SheetProvider } from '@core/sheets';
import { network } from '@platform/network';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { englishForSingapore } from '@vd/app/texts/loaders';
import { LocaleProvider } from '@vd/base/locale/LocaleProvider';
import type { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { launch, sandbox } from '@vd/domain/testing/sandbox';
import { LoginStack } from './LoginStack';

const said = () => notices.map(({ text }) => text);
let store: AppStore;

beforeEach(async () => {
  jest.restoreAllMocks();
  await englishForSingapore();
  store = await launch();
  render(
    <StoreProvider value={store}>
      <LocaleProvider>
        <NavigationContainer>
          <SheetProvider>
            <LoginStack />
          </SheetProvider>
        </NavigationContainer>
      </LocaleProvider>
    </StoreProvider>,
  );
});

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

test('a password can be reset with an address that the service knows', async () => {
  await press('Forgot your password?');
  const button = await screen.findByTestId('test-forgot-password-button');
  await type('Email address', 'mei@deskora');
  expect(button).toBeDisabled();

  await type('Email address', 'nobody@deskora.example');
  sandbox.faults.order({ request: 'resetpassword', status: 200, body: { success: false } });
  fireEvent.press(button);
  expect(await screen.findByText('This email address is not registered.')).toBeVisible();

  sandbox.faults.order({ request: 'resetpassword', status: 500 });
  fireEvent.press(button);
  expect(await screen.findByText(/unexpected error/)).toBeVisible();

  await type('Email address', 'mei@deskora.example ');
  fireEvent.press(button);
  await press('OK');
  expect(screen.queryByText(/Check your email for a link/)).toBeNull();
  expect(screen.queryByText('This email address is not registered.')).toBeNull();
});

test('support is written to, and thanks; a message that does not arrive stays', async () => {
  await press('Need help?');
  await press('Message us');
  await type('Email address', 'mei@deskora.example ');
  await type('Your message', 'I cannot log in.');

  sandbox.faults.order({ request: 'site-feedback', status: 500 });
  await press('Submit');
  expect(await screen.findByText('Something went wrong. Please try again.')).toBeVisible();
  expect(said()).toEqual([]);
  fireEvent.press(screen.getByLabelText('Back'));
  await press('Cancel');

  await press('Submit');
  expect(await screen.findByText('Support hours')).toBeVisible();
  expect(said()).toEqual([expect.stringContaining('Thank you')]);
  const [, sent] = sandbox.requests.filter(({ line }) => line.includes('site-feedback'));
  expect(Object.fromEntries(new URLSearchParams(sent?.body))).toMatchObject({
    email: 'mei@deskora.example',
    message: 'I cannot log in.',
  });
});

test('who goes back before a message has arrived can still send it, and is not taken back further', async () => {
  await press('Need help?');
  await press('Message us');
  await type('Email address', 'mei@deskora.example');
  await type('Your message', 'I cannot log in.');
  sandbox.faults.order({ request: 'site-feedback', status: 500, hold: true });
  fireEvent.press(screen.getByText('Submit'));
  await sandbox.faults.whenHeld();
  fireEvent.press(screen.getByLabelText('Back'));
  expect(await screen.findByText('Support hours')).toBeVisible();

  sandbox.faults.release();
  await waitFor(() => expect(said()).toEqual(['Something went wrong. Please try again.']));
  notices[0]?.retry?.();
  await waitFor(() => expect(said()).toEqual([expect.stringContaining('Thank you')]));
  expect(screen.getByText('Support hours')).toBeVisible();
});

test('without network nobody is logged in, and the agent is told', async () => {
  jest
    .spyOn(network, 'state')
    .mockResolvedValue({ isConnected: false, isInternetReachable: false });
  await type('User name or email', 'mei@deskora.example');
  await type('Password', 'deskora');

  await press('Log in');

  expect(await screen.findByText(/You are offline/)).toBeVisible();
  expect(screen.getByTestId('test-login-button')).toBeEnabled();
});

test('a wrong password is forgotten while the agent types another', async () => {
  await type('User name or email', 'mei@deskora.example');
  await type('Password', 'wrong');
  await press('Log in');
  expect(await screen.findByText(/the password is wrong/)).toBeVisible();

  await type('Password', 'des');

  expect(screen.queryByText(/the password is wrong/)).toBeNull();
});

test('a code is sent the chosen way, and a new one only after a while', async () => {
  await type('User name or email', 'arjun@deskora.example');
  await type('Password', 'deskora');
  await press('Log in');
  await press('Send by WhatsApp');
  expect(await screen.findByText(/by WhatsApp to \*\*\*\*1010/)).toBeVisible();
  expect(screen.getByText(/Send a new code in/)).toBeDisabled();

  await type('6-digit code', '11 11-11');
  expect(await screen.findByText(/Wrong code/)).toBeVisible();
  expect(screen.getByLabelText('6-digit code')).toHaveDisplayValue('111111');

  const codes = sandbox.requests.filter(({ line }) => line.includes('/mfa/resend'));
  expect(codes.map(({ body }) => body)).toEqual(['token=whatsapp%3Aarjun%40deskora.example']);
});
