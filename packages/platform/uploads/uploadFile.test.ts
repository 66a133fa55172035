import { AppState, type AppStateStatus } from 'react-native';
import { uploadFile } from '.';
import { transferFile, type Upload } from './transferFile';

jest.mock('./transferFile', () => ({ transferFile: jest.fn() }));

const minute = 60_000;
let running: Upload;

beforeEach(() => {
  jest.useFakeTimers();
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

test('a transfer that the phone has ended in the background begins anew when the agent is back', async () => {
  let change = (_: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener;
    return { remove() {} };
  });
  Object.assign(AppState, { currentState: 'background' }); // a function in React Native's own stand-in
  jest.mocked(transferFile).mockReset();
  jest.mocked(transferFile).mockRejectedValueOnce(new Error('no network'));
  jest.mocked(transferFile).mockResolvedValueOnce({ status: 200, body: '{}' });

  const answer = uploadFile(upload);
  await jest.advanceTimersByTimeAsync(minute);
  expect(transferFile).toHaveBeenCalledTimes(1);

  change('active');
  expect(await answer).toEqual({ status: 200, body: '{}' });
});
