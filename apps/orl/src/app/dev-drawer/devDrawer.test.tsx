import { DebugApiEnvironmentRecord } from '@core/env';
import { CustomVersionChecker } from '@orl/app/launch/CustomVersionChecker';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { DeveloperRegister } from '@orl/kit/DeveloperRegister';
import { signIn } from '@orl/testing/sandbox';
import { restartApp } from '@platform/restart';
import { deviceStorage } from '@platform/storage';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CustomFetchLogger, colorOf } from './CustomFetchLogger';
import { DevDrawer } from './DevDrawer';

jest.mock('@platform/restart', () => ({ restartApp: jest.fn() }));
const mockApp = () => (
  <DeveloperRegister>
    <Text>Version</Text>
  </DeveloperRegister>
);
jest.mock('@orl/app/launch/ApolloInitiator', () => ({ ApolloInitiator: () => mockApp() }));

const press = async (name: string, role = 'radio') =>
  fireEvent.press(await screen.findByRole(role as 'radio', { name }));

async function openDrawer() {
  await deviceStorage.setItem('@internal_dev_drawer_registered', 'true');
  render(<DevDrawer />);
  await press('DEV', 'button');
}

test('the last of seven taps lets a developer in, for good', async () => {
  render(<DevDrawer />);
  const version = await screen.findByText('Version');
  for (let tap = 0; tap < 6; tap += 1) {
    expect(screen.queryByText(/away from/) !== null).toBe(tap > 2);
    fireEvent.press(version);
  }
  expect(screen.getByText(/^You are now 1 step away/)).toBeVisible();
  expect(screen.queryByRole('button', { name: 'DEV' })).toBeNull();

  fireEvent.press(version);
  expect(await screen.findByRole('button', { name: 'DEV' })).toBeVisible();
  expect(screen.queryByText(/away from/)).toBeNull();
  await waitFor(async () =>
    expect(await deviceStorage.getItem('@internal_dev_drawer_registered')).toBe('true'),
  );
});

test('another endpoint is stored for all services, and logs out', async () => {
  await signIn();
  await openDrawer();
  await press('DEVELOPMENT');

  await waitFor(() => expect(restartApp).toHaveBeenCalledTimes(1));
  expect(await deviceStorage.getItem('@internal_dev_drawer_endpoint_key')).toBe('"DEVELOPMENT"');
  expect(DebugApiEnvironmentRecord.get()).toBe('Integration');
  expect(await StringifyAsyncStorage.getItem(StringifyAsyncStorage.KEY.authToken)).toBeNull();
});

test('the other choices hold at once, until the storage is emptied', async () => {
  await openDrawer();
  await press('Skip the check of the version', 'checkbox');
  expect(CustomVersionChecker.skipped).toBe(true);
  DebugApiEnvironmentRecord.set('Integration');
  await press('Flush storage', 'button');
  expect(await screen.findByText('AsyncStorage flushed.')).toBeVisible();
  expect(await deviceStorage.getItem('@internal_dev_drawer_bypassed_update_key')).toBeNull();
  expect(DebugApiEnvironmentRecord.get()).toBe('Staging');
});

test('the log of a call names no login, and leaves the answer to the caller', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue(
      new Response('{"a":1}', { status: 404, headers: { 'set-cookie': 'a-token' } }),
    );
  CustomFetchLogger.install();
  Object.assign(CustomFetchLogger, { enabled: true, level: 'ERROR' });
  const headers = { cookie: 'a-token', 'x-clientsecret': 'a-token', 'x-market': 'MY' };
  const reply = await fetch('https://a.example', { headers });

  expect(await reply.json()).toEqual({ a: 1 });
  await waitFor(() => expect(log).toHaveBeenCalledTimes(1));
  const written = JSON.stringify(log.mock.calls);
  expect(written).not.toContain('a-token');
  expect(written).toContain('MY');
  expect([200, 404, 503].map(colorOf)).toEqual(['#8BC34A', '#FFC107', '#D32F2F']);
});
