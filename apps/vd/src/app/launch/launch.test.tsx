import { AppMetricsModule } from '@platform/app-metrics';
import { crashReporter } from '@platform/crash-reports';
import { links } from '@platform/links';
import { messaging } from '@platform/messaging';
import { network } from '@platform/network';
import { updates } from '@platform/updates';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useBundleUpdate } from './useBundleUpdate';
import { useLaunchLink } from './useLaunchLink';

const steps: string[] = [];
const connected = { isConnected: true, isInternetReachable: true };

/** Each step takes until the test goes on. */
let goOn: () => void;
const untilToldSo = () =>
  new Promise<void>((resolve) => {
    goOn = resolve;
  });

beforeEach(() => {
  jest.restoreAllMocks();
  steps.length = 0;
  jest.replaceProperty(updates, 'isEnabled', true);
  jest.spyOn(network, 'state').mockResolvedValue(connected);
  jest.spyOn(updates, 'check').mockImplementation(async () => {
    steps.push('check');
    return { isAvailable: true };
  });
  jest.spyOn(updates, 'download').mockImplementation(async () => {
    steps.push('download');
    await untilToldSo();
  });
  jest.spyOn(updates, 'reload').mockImplementation(async () => {
    steps.push('reload');
  });
  jest.spyOn(AppMetricsModule, 'addMetric').mockImplementation((name) => void steps.push(name));
});

test('a newer bundle is taken while the agent waits', async () => {
  const { result } = renderHook(useBundleUpdate);
  await act(async () => {});
  expect(result.current).toBe(true);

  await act(async () => goOn());

  expect(steps).toEqual([
    'check',
    'expoUpdateStatusChecked',
    'download',
    'expoUpdateDownloaded',
    'reload',
  ]);
});

test.each([
  ['updates are off', () => jest.replaceProperty(updates, 'isEnabled', false), []],
  [
    'the phone is offline',
    () => jest.spyOn(network, 'state').mockResolvedValue({ ...connected, isConnected: false }),
    [],
  ],
  ['the network is unknown', () => jest.spyOn(network, 'state').mockRejectedValue(new Error()), []],
  [
    'there is none',
    () => jest.spyOn(updates, 'check').mockResolvedValue({ isAvailable: false }),
    ['expoUpdateStatusChecked'],
  ],
])('no bundle is taken when %s', async (_, arrange, expected) => {
  arrange();

  const { result } = renderHook(useBundleUpdate);
  await act(async () => {});

  expect(result.current).toBe(false);
  expect(steps).toEqual(expected);
});

test.each([
  ['is found late', { check: 6_000, download: 0 }, [false, false]],
  ['takes long to arrive', { check: 0, download: 16_000 }, [true, false]],
])('a bundle that %s waits for the next launch', async (_, times, isCovered) => {
  jest.useFakeTimers();
  const after = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
  jest.spyOn(updates, 'check').mockImplementation(async () => {
    await after(times.check);
    return { isAvailable: true };
  });
  const download = jest.spyOn(updates, 'download').mockImplementation(async () => {
    await after(times.download);
  });

  const { result } = renderHook(useBundleUpdate);
  const seen = [];
  for (const time of [14_000, 4_000]) {
    await act(() => jest.advanceTimersByTimeAsync(time));
    seen.push(result.current);
  }
  jest.useRealTimers();

  expect(seen).toEqual(isCovered);
  expect(download).toHaveBeenCalledTimes(1);
  expect(updates.reload).not.toHaveBeenCalled();
});

test('a download that fails is reported, and the app goes on', async () => {
  const capture = jest.spyOn(crashReporter, 'captureException').mockImplementation();
  jest.spyOn(updates, 'download').mockRejectedValue(new Error('no space'));

  const { result } = renderHook(useBundleUpdate);
  await act(async () => {});

  expect(result.current).toBe(false);
  expect(capture).toHaveBeenCalledWith(new Error('no space'));
});

test.each([
  ['deskora://leads', null, { url: 'deskora://leads' }],
  ['deskora://leads', { url: 'deskora://listings' }, { url: 'deskora://listings' }],
  [null, {}, null],
])('started by %j and the notification %j, the app opens %j', async (link, push, expected) => {
  jest.spyOn(links, 'initial').mockResolvedValue(link);
  jest.spyOn(messaging, 'initialPush').mockImplementation(async () => {
    await new Promise(setImmediate);
    return push;
  });

  const { result } = renderHook(useLaunchLink);
  await waitFor(() => expect(result.current).toEqual(expected));
});
