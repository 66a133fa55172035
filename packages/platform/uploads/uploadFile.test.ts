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

test('a transfer ends when its caller says so', async () => {
  const caller = new AbortController();
  const failure = uploadFile({ ...upload, signal: caller.signal }).catch((it) => it);

  caller.abort();

  expect(await failure).toEqual(new Error('ended'));
});
