import type { CoverMedia } from '@feature/agent-profile/data/storedForms';
import {
  buildSlideshowDeleteIds,
  getCoverMediaMode,
  normalizeMediaIds,
} from '@feature/agent-profile/media/coverMedia';
import { getMimeType, parseFileInfo } from '@feature/agent-profile/media/fileInfo';
import {
  filterAssetsBySize,
  hasUnsupportedImageType,
} from '@feature/agent-profile/media/pickedPhotos';
import { isValidVideoUrl, videoURL } from '@feature/agent-profile/media/videoLinks';
import type { PickedMedium } from '@platform/photos';

jest.mock('@platform/files', () => ({ files: { size: async () => undefined } }));

const medium = (mediaType: string, mediaUrl = 'https://media.example/1') =>
  ({ mediaType, mediaUrl }) as CoverMedia;
const watch = 'https://www.youtube.com/watch?v=a_b-1';

test.each([
  ['slideshow', [medium('IMAGE'), medium('MOVIE')]],
  ['single-image', [medium('IMAGE')]],
  ['single-video', [medium('MOVIE')]],
  ['single-video', [medium('VIDEO')]],
  ['single-embed', [medium('VIDEO', watch)]],
  ['single-embed', [medium('VTOUR', watch)]],
  ['single-image', [medium('VTOUR', 'https://www.tiktok.com/@a/video/1')]],
  ['single-embed', [medium('')]],
])('a cover is shown as %s', (mode, media) => {
  expect(getCoverMediaMode(media)).toBe(mode);
});

const quiet = '?autoplay=0&playsinline=1';

test.each([
  [watch, true, `https://www.youtube.com/embed/a_b-1${quiet}`],
  ['https://youtu.be/abc?t=3', true, `https://www.youtube.com/embed/abc${quiet}`],
  ['vimeo.com/123 ', true, `https://player.vimeo.com/video/123${quiet}`],
  ['https://www.tiktok.com/@a.b/video/42', true, 'https://www.tiktok.com/embed/v2/42'],
  ['https://video.example/?a=1&autoplay=1', false, 'https://video.example/?a=1&autoplay=0'],
  ['https://vimeo.com/about', false, 'https://vimeo.com/about?autoplay=0'],
  [` ${watch}`, false, `https://www.youtube.com/embed/a_b-1${quiet}`],
  ['no link', false, 'no link'],
  ['', true, ''],
])('the link "%s" is accepted: %s', (link, isAccepted, player) => {
  expect(isValidVideoUrl(link)).toBe(isAccepted);
  expect(videoURL(link)).toBe(player);
});

test.each([
  ['one goes, one stays, one comes', [11], true, true, [11]],
  ['all are replaced', [11, 12], false, true, [11, 12, 13]],
  ['all go', [11, 12], false, false, [11, 12]],
  ['nothing changes', [], true, false, []],
])('a slideshow of which %s', (_, deletedExistingIds, hasVisible, hasNewItems, expected) => {
  const allExistingIds = [11, 12, 13];
  expect(
    buildSlideshowDeleteIds({
      allExistingIds,
      deletedExistingIds,
      hasExistingVisibleItems: hasVisible,
      hasNewItems,
    }),
  ).toEqual(expected);
});

test('only ids that the service can know are sent to it, each once', () => {
  expect(normalizeMediaIds([3, 0, -1, 3, '7', undefined, 5])).toEqual([3, 5]);
});

test('picked photos are judged by type and size; a size that nobody knows passes', async () => {
  const photo = (fileSize?: number, mimeType: string | undefined = 'image/jpeg') =>
    ({ uri: 'file:///a.JPG', mimeType, fileSize }) as PickedMedium;
  const limit = 10_485_760;
  const photos = [photo(limit), photo(limit + 1), photo(), photo(5, 'video/mp4')];

  const { validAssets, invalidCount } = await filterAssetsBySize(photos);

  expect(validAssets).toEqual([photos[0], photos[2]]);
  expect(invalidCount).toBe(2);
  expect(hasUnsupportedImageType(photos)).toBe(false);
  expect(hasUnsupportedImageType([{ ...photo(), uri: 'file:///a.HEIC' }])).toBe(true);
});

test.each([
  ['file:///photos/my.flat.png', 'my.flat', 'image/png'],
  ['blob:https://a.example/7-e#flat.jpg', 'flat', 'image/jpg'],
  ['https://a.example/photo', 'photo', 'image/jpeg'],
])('%s says what the file is', (uri, name, type) => {
  const info = parseFileInfo(uri);
  expect(info.name).toBe(name);
  expect(getMimeType(info.extension, 'IMAGE')).toBe(type);
});
