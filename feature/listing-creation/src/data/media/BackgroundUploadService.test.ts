import { AgentScope } from '@core/lifecycle';
import { AuthTokenRecord } from '@core/storage';
import { files } from '@platform/files';
import { network } from '@platform/network';
import { defaultStore } from '@platform/storage';
import { uploadFile } from '@platform/uploads';
import { BackgroundUploadApi } from './BackgroundUploadApi';
import { BackgroundUploadService, NO_INTERNET_ERROR } from './BackgroundUploadService';

jest.mock('@platform/uploads', () => ({ uploadFile: jest.fn() }));
jest.mock('@platform/files', () => ({
  files: { copy: jest.fn(async (_, name) => `file:///cache/${name}`), delete: jest.fn() },
}));

const upload = jest.mocked(uploadFile);
const tokens = new AuthTokenRecord(defaultStore());
const refresh = { afterResponse: jest.fn(async (_: { headers: object }) => false) };
const service = new BackgroundUploadService(
  tokens,
  { origin: () => 'https://media.example', url: new URL('https://media.example') },
  refresh,
);
const post = (data: object = {}, options: object = {}) =>
  service.post('/original', { data: { mediaFile: { path: '/a.jpg' }, ...data }, ...options });
const sent = () => upload.mock.lastCall?.[0];

beforeEach(() => {
  jest.clearAllMocks();
  upload.mockResolvedValue({ status: 200, body: '{"media":7}' });
  tokens.set({ accessToken: 'a1', refreshToken: 'r1' });
});

test('the form goes out with the file and the authorization', async () => {
  const mediaFile = { path: '/photos/a b.jpg', type: 'image/jpeg' };
  const data = { mediaFile, region: 'my', brand: 'o&l', isCover: true, order: 0, none: null };
  const extra = { headers: { 'content-type': 'text/plain' } };

  expect(await post({ ...data, more: { a: 1 } }, extra)).toEqual({ media: 7 });

  expect(sent()).toMatchObject({
    address: 'https://media.example/v0/original?region=my&brand=o%26l',
    uri: 'file:///photos/a b.jpg',
    fieldName: 'mediaFile',
    mimeType: 'image/jpeg',
    headers: { Authorization: 'Bearer a1', 'content-type': 'text/plain' },
  });
  expect(sent()?.fields).toEqual({
    ...{ region: 'my', brand: 'o&l', isCover: 'true', order: '0', more: '{"a":1}' },
  });
});

test('another thumbnail says which video it is for, and who changes it', async () => {
  const api = new BackgroundUploadApi(service);

  await api.updateMediaThumbnail({
    ...{ thumbnail: { path: 'blob:1' }, mediaId: '5', region: 'sg', userId: '1001' },
  });

  expect(sent()).toMatchObject({
    address: 'https://media.example/v0/original?region=sg&mediaId=5',
    uri: 'blob:1',
    fieldName: 'thumbnail',
    headers: { 'php-fake-patch': '1', 'x-logger-edited-by': '1001' },
  });
});

test.each([
  ['without a login', () => tokens.delete(), {}],
  ['that wants none', () => {}, { ignoreAuth: true }],
])('an upload %s has no authorization', async (_, prepare, options) => {
  prepare();

  await post({}, options);

  expect(sent()?.headers).not.toHaveProperty('Authorization');
});

test.each([[200], [500]])(
  'what another app lends is copied, and with status %d gone',
  async (status) => {
    upload.mockResolvedValue({ status, body: '{}' });

    await post({ mediaFile: { path: 'content://photos/1' } }).catch(() => {});

    expect(sent()?.uri).toMatch(/^file:\/\/\/cache\/upload-/);
    expect(files.delete).toHaveBeenCalledWith(sent()?.uri);
  },
);

const offline = { isConnected: false, isInternetReachable: false };

test.each<[string, () => unknown, object, unknown]>([
  ['no file', () => {}, { mediaFile: { path: '' } }, 'no options were created'],
  [
    'a file that cannot be read',
    () => jest.mocked(files.copy).mockRejectedValueOnce(new Error('gone')),
    { mediaFile: { path: 'content://1' } },
    'no options were created',
  ],
  [
    'no network',
    () => jest.spyOn(network, 'state').mockResolvedValueOnce(offline),
    {},
    NO_INTERNET_ERROR,
  ],
])('with %s nothing is sent', async (_, prepare, data, reason) => {
  prepare();

  await expect(post(data)).rejects.toBe(reason);

  expect(uploadFile).not.toHaveBeenCalled();
});

test.each([[400], [401], [413], [502]])('an answer with status %d is no upload', async (status) => {
  upload.mockResolvedValue({ status, body: '{"media":7}' });

  await expect(post()).rejects.toBe('{"media":7}');
});

test('a token that expired on the way is renewed once, and the file goes again', async () => {
  const refused = { status: 401, body: 'expired' };
  upload.mockResolvedValueOnce(refused);
  refresh.afterResponse.mockImplementation(async () => {
    tokens.set({ accessToken: 'a2', refreshToken: 'r2' });
    return true;
  });

  expect(await post()).toEqual({ media: 7 });
  expect(refresh.afterResponse.mock.calls).toEqual([[{ headers: { Authorization: 'Bearer a1' } }]]);
  expect(sent()?.headers?.Authorization).toBe('Bearer a2');

  upload.mockClear().mockResolvedValue(refused);
  await expect(post()).rejects.toBe('expired');
  expect(upload).toHaveBeenCalledTimes(2);
});

test('a logout ends the upload', async () => {
  upload.mockImplementation(
    ({ signal }) =>
      new Promise((_, reject) => signal?.addEventListener('abort', () => reject('ended'))),
  );
  const failure = post().catch((it) => it);
  while (!sent()) await new Promise(setImmediate);

  await AgentScope.empty();

  expect(await failure).toBe('ended');
});

test('the agent sees how far the upload is', async () => {
  upload.mockImplementation(async ({ onProgress }) => {
    onProgress?.(1, 0);
    onProgress?.(1, 4);
    return { status: 200, body: '{}' };
  });
  const progressSubscription = jest.fn();

  await post({}, { progressSubscription });

  const id = expect.stringMatching(/^upload-\d+-/);
  expect(progressSubscription.mock.calls).toEqual([[{ id, progress: 0 }], [{ id, progress: 25 }]]);
});
