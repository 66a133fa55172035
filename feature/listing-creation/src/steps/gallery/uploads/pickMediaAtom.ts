import { files } from '@platform/files';
import { editImage } from '@platform/image-editing';
import { type PickedMedium, photos } from '@platform/photos';
import { atom } from 'jotai';
import { watchOpening } from '../../../base/flowAtom';
import { MediaSection } from '../../../data/media/codes';
import {
  IMAGE_MAX_FILE_SIZE,
  SUPPORTED_IMAGE_EXTENSIONS,
  SUPPORTED_VIDEO_EXTENSIONS,
  VIDEO_MAX_FILE_SIZE,
} from '../../../data/media/limits';
import { showFailureAtom } from '../alert/toasts';
import { roomAtom } from './roomAtom';
import { startUploadBatchAtom } from './uploadActions';

const images = {
  kind: 'images',
  extensions: SUPPORTED_IMAGE_EXTENSIONS,
  maxSize: IMAGE_MAX_FILE_SIZE,
} as const;
const videos = {
  kind: 'videos',
  extensions: SUPPORTED_VIDEO_EXTENSIONS,
  maxSize: VIDEO_MAX_FILE_SIZE,
} as const;
const accepted = {
  [MediaSection.Photo]: images,
  [MediaSection.FloorPlan]: images,
  [MediaSection.Video]: videos,
  [MediaSection.VirtualTour]: videos,
};

/** A page in the browser gives a file an address without its name. */
const isSupported = ({ uri, fileName = '' }: PickedMedium, extensions: readonly string[]) =>
  [uri, fileName].some((name) =>
    extensions.includes(name.slice(name.lastIndexOf('.')).toLowerCase()),
  );

/** Lets the agent choose media of the phone for a section, and sends them. */
export const pickMediaAtom = atom(null, async (get, set, section: MediaSection) => {
  const limit = get(roomAtom)(section);
  if (limit <= 0) return;
  const isStillOpen = watchOpening(get);
  const { kind, extensions, maxSize } = accepted[section];
  const picked = await photos.pick({ kinds: [kind], limit }).catch(() => []);
  const media = [...new Map(picked.map((medium) => [medium.uri, medium])).values()];
  const supported = media.filter((medium) => isSupported(medium, extensions));
  if (supported.length < media.length) set(showFailureAtom, 'errors_invalid_file_type');

  const fitting: PickedMedium[] = [];
  for (const medium of supported) {
    const file = kind === 'images' && !fits(medium, maxSize) ? await smallerImage(medium) : medium;
    if (fits(file, maxSize)) fitting.push(file);
  }
  // Large photos take a while. What was picked for one listing is not for the next.
  if (!isStillOpen()) return;
  if (fitting.length < supported.length) set(showFailureAtom, 'errors_file_size_exceeded');
  await set(
    startUploadBatchAtom,
    section,
    fitting.map(({ uri, mimeType, fileName }) => ({
      mediaFile: { path: uri, type: mimeType, name: fileName },
    })),
  );
});

const fits = ({ fileSize = 0 }: PickedMedium, maxSize: number) => fileSize <= maxSize;

/** Pixels. A JPEG of this size fits, whatever it shows. */
const longestSide = 4096;

/** Cameras make pictures that are larger than the service takes. */
async function smallerImage(image: PickedMedium): Promise<PickedMedium> {
  const { width, height } = image;
  const side = width > height ? 'width' : 'height';
  try {
    const { uri } = await editImage(image.uri, {
      resize: image[side] > longestSide ? { [side]: longestSide } : undefined,
    });
    return { ...image, uri, mimeType: 'image/jpeg', fileSize: await files.size(uri) };
  } catch {
    return image;
  }
}
