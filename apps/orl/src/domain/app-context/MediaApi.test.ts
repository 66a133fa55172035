import { errorReporter } from '@orl/base/analytics/errorReporter';
import { Application } from '@orl/base/application/Application';
import { session } from '@orl/domain/session/signOut';
import { sandbox, signIn } from '@orl/testing/sandbox';
import { PixelRatio } from 'react-native';
import { MediaApi } from './MediaApi';

jest.mock('@platform/uploads', () => ({
  fileField: async (_: string, { name, type }: { name: string; type: string }) =>
    new File(['picture'], name, { type }),
}));

const core = 'http://localhost:4400/orlenta/pro/pelmo/image';
const stored = { Location: expect.stringMatching(/photos\/1\.jpg$/), key: 'photos/1.jpg' };

let media: MediaApi;
let report: jest.SpyInstance;

beforeEach(() => {
  session.invalidUser = false;
  media = new MediaApi(core, 'http://images/');
  report = jest.spyOn(errorReporter, 'reportHandledException').mockImplementation();
  jest
    .spyOn(PixelRatio, 'getPixelSizeForLayoutSize')
    .mockImplementation((size) => Math.round(size * 2));
});

test('a photo is sent and turned in the name of the agent', async () => {
  await signIn();

  expect(await media.uploadImage({ path: 'file:///a.jpg' })).toEqual({
    ...stored,
    width: 1024,
    height: 768,
  });
  expect(await media.updateImage('/photos/1.jpg', 90)).toMatchObject({ width: 768 });
  await media.uploadImage({ path: 'file:///a.jpg', is360: true });

  expect(sandbox.requests.map(({ line }) => line.replace(/.*\/image/, ''))).toEqual([
    '',
    '',
    '/upload360',
  ]);
  expect(sandbox.requests[0]?.body).toContain('name="photo"; filename="image.jpg"');
});

test('uploads that belong together are reported once, when none of them has got through', async () => {
  await signIn();
  const photo = { path: 'file:///a.jpg', total: 2 };

  sandbox.faults.order({ request: 'image', drop: true, times: 2 });
  expect(await media.uploadImage(photo)).toBeUndefined();
  expect(report).not.toHaveBeenCalled();
  await media.uploadImage(photo);

  expect(report).toHaveBeenCalledTimes(1);
  expect(media.completed).toBe(0);
});

test('a refusal is reported, but that of the login ends it', async () => {
  const restart = jest.spyOn(Application, 'restart').mockResolvedValue(undefined);
  await signIn();

  sandbox.faults.order({ request: 'image', status: 413, body: { reason: 'large' } });
  expect(await media.uploadImage({ path: 'file:///a.jpg' })).toBeNull();
  expect(report.mock.calls).toEqual([
    [new Error('{"reason":"large"}'), { extras: { status: 413 } }],
  ]);

  sandbox.faults.order({ request: 'image', status: 401 });
  expect(await media.uploadImage({ path: 'file:///a.jpg' })).toBeNull();
  expect(restart).toHaveBeenCalledTimes(1);
  expect(report).toHaveBeenCalledTimes(1);
});

test('the address of a photo says how large it is to be', () => {
  const photo = { key: 1, path: 'a/V1024.jpg', uploadedPath: '/b.jpg' };
  const addresses = () => [
    media.thumbnailImageUrl(photo, 2, 100, 1.5),
    media.fullImageUrl(photo.path, 2, 100),
    media.fullImageUrl(photo.path, 2, 100, 500, true, true),
    media.addMediaImageUrl(photo, 100, true),
  ];

  expect(addresses()).toEqual([
    'http://images/premium/300x100-crop/a/V1024.jpg',
    'http://images/premium/200x100-fit/a/V1024.jpg',
    'http://images/premium/180x600-fit/a/V1024.jpg',
    'http://images/premium/100x70-crop/b.jpg',
  ]);
  media.setIsVDMedia(true);
  expect(addresses().slice(0, 3)).toEqual(['a/V300.jpg', 'a/V200.jpg', 'a/V200.jpg']);
  expect(media.thumbnailImageUrl({}, 2, 100, 1)).toBe('');
  expect([301, 300, 2000].map(media.getNearestVDViewCode)).toEqual(['V312', 'V300', 'V1024']);
});

test('without addresses there is no media service', () => {
  expect(() => new MediaApi('a', '')).toThrow("Incorrect Arguments:\nserverUri='a'\nquenbyUri=''");
});
