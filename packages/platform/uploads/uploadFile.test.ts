import { AppState, type AppStateStatus } from 'react-native';
import { uploadFile } from '.';
import { transferFile, type Upload } from './transferFile';

jest.mock('./transferFile', () => ({ transferFile: jest.fn() }));

const minute = 60_000;
let running: Upload;

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(transferFile).mockClear();
  jest.mocked(transferFile).mockImplementation(
    (upload) =>
      new Promise((_, reject) => {
        running = upload;
        upload.signal?.addEventListener('abort', () => reject(new Error('ended')));
      }),
  );
});
afterEach(() => jest.useRealTimers());

const upload = { address: 'https://media.example', uri: 'file:///a.jpg', fieldName: 'file' };

test('a transfer in which nothing moves any more ends', async () => {
  const onProgress = jest.fn();
  const failure = uploadFile({ ...upload, onProgress }).catch((it) => it);

  jest.advanceTimersByTime(1.9 * minute);
  running.onProgress?.(1, 4);
  jest.advanceTimersByTime(1.9 * minute);
  expect(running.signal?.aborted).toBe(false);
  expect(onProgress).toHaveBeenCalledWith(1, 4);

  jest.advanceTimersByTime(minute);
  expect(await failure).toEqual(new Error('ended'));
  expect(jest.getTimerCount()).toBe(0);
});

test('a file that waits for its turn is not given up while another one moves', async () => {
  const waiting = uploadFile(upload).catch((it) => it);
  const { signal } = running;
  const moving = uploadFile(upload).catch((it) => it);

  for (let minutes = 0; minutes < 10; minutes += 1) {
    jest.advanceTimersByTime(minute);
    running.onProgress?.(minutes, 10);
  }
  expect(signal?.aborted).toBe(false);

  jest.advanceTimersByTime(2 * minute);
  expect(await Promise.all([waiting, moving])).toEqual([new Error('ended'), new Error('ended')]);
});

test('a transfer ends when its caller says so', async () => {
  const caller = new AbortController();
  const failure = uploadFile({ ...upload, signal: caller.signal }).catch((it) => it);

  caller.abort();

  expect(await failure).toEqual(new Error('ended'));
});

const no = async () => false;
const unknown = () => Promise.reject(new Error('no network'));

test.each([
  ['before', 'begins anew once', ['background', 'failure', 'active'], undefined, 2],
  ['after', 'begins anew once', ['background', 'active', 'failure'], no, 2],
  ['after', 'ends if it has arrived', ['background', 'active', 'failure'], async () => true, 1],
  ['after', 'ends if nobody can tell', ['background', 'active', 'failure'], unknown, 1],
])(
  'a transfer that the phone has ended in the background, which shows %s the return, %s',
  async (_, _outcome, events, hasArrived, times) => {
    const listeners = new Set<(_: AppStateStatus) => void>();
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    });
    const fail: (() => void)[] = [];
    jest
      .mocked(transferFile)
      .mockImplementation(() => new Promise((_, reject) => fail.push(() => reject('no network'))));
    // A function in React Native's own stand-in.
    const change = (state: string) => {
      Object.assign(AppState, { currentState: state });
      for (const tell of [...listeners]) tell(state as AppStateStatus);
    };
    change('active');

    const failure = uploadFile({ ...upload, hasArrived }).catch((it) => it);
    for (const event of events) {
      expect(transferFile).toHaveBeenCalledTimes(1);
      if (event === 'failure') fail[0]?.();
      else change(event);
      await jest.advanceTimersByTimeAsync(1000);
    }
    expect(transferFile).toHaveBeenCalledTimes(times);

    fail[1]?.();
    expect(await failure).toBe('no network');
    expect(listeners.size).toBe(0);
  },
);
