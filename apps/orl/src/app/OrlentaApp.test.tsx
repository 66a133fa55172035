import { OrlentaApp } from '@orl/app/OrlentaApp';
import { network } from '@platform/network';
import { splash } from '@platform/splash';
import { updates } from '@platform/updates';
import { act, render, screen } from '@testing-library/react-native';
import { use } from 'react';
import { ActivityIndicator } from 'react-native';

jest.mock('@orl/app/launch/ApolloInitiator', () => ({
  ApolloInitiator: () => {
    const { Text } = jest.requireActual('react-native');
    const { UpToDateContext } = jest.requireActual('@orl/app/launch/UpToDateContext');
    return mockUse(UpToDateContext) ? <Text>Orlenta</Text> : null;
  },
}));
const mockUse = use;

const never = new Promise<never>(() => {});
const later = async () => ({ isAvailable: true });

beforeEach(() => {
  jest.useFakeTimers();
  jest.restoreAllMocks();
  jest.replaceProperty(updates, 'isEnabled', true);
  jest.spyOn(network, 'state').mockResolvedValue({ isConnected: true, isInternetReachable: true });
  jest.spyOn(updates, 'reload').mockReturnValue(never);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['is offline', () => Promise.reject(new Error()), undefined, 0, [true, false]],
  ['has the newest bundle', async () => ({ isAvailable: false }), undefined, 0, [true, false]],
  ['hears nothing yet', () => never, undefined, 2_900, [false, false]],
  ['hears nothing for long', () => never, undefined, 3_100, [true, false]],
  ['takes a newer bundle', later, () => never, 9_000, [false, true]],
  ['cannot take a newer bundle', later, () => Promise.reject(new Error()), 0, [true, false]],
] as const)('an app that %s has begun, or is busy', async (...given) => {
  const [, check, download, time, expected] = given;
  const hide = jest.spyOn(splash, 'hide').mockImplementation();
  jest.spyOn(updates, 'check').mockImplementation(check);
  if (download) jest.spyOn(updates, 'download').mockImplementation(download);

  render(<OrlentaApp />);
  await act(() => jest.advanceTimersByTimeAsync(time));

  const isBusy = screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0;
  expect([screen.queryByText('Orlenta') !== null, isBusy]).toEqual(expected);
  expect(hide).toHaveBeenCalledTimes(expected[0] ? 1 : 0);
});
