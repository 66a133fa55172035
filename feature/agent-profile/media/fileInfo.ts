import type { FilePart } from '@core/services/form';
import { MediaTypes } from '@core/services/media';
import { files } from '@platform/files';

export const isRemoteUrl = (url: string) => /^https?:\/\//.test(url);

/** What an address says of a file, at its end. A browser's address holds the name behind "#". */
export function parseFileInfo(uri: string) {
  const fileName = uri.replace(/^.*[/#]/s, '');
  const dot = fileName.lastIndexOf('.');
  return dot < 0
    ? { fileName, name: fileName, extension: '' }
    : { fileName, name: fileName.slice(0, dot), extension: fileName.slice(dot + 1) };
}

export const getMimeType = (extension: string, mediaType: string) =>
  mediaType === MediaTypes.Movie ? `video/${extension || 'mp4'}` : `image/${extension || 'jpeg'}`;

/** A file as a form takes it. */
export function filePartOf(uri: string, mediaType: string = MediaTypes.Image): FilePart {
  const { name, extension } = parseFileInfo(uri);
  return { uri, name, type: getMimeType(extension, mediaType) };
}

let downloads = 0;

/** A local copy of a picture, to be cropped or checked. */
export function downloadImage(url: string) {
  const { extension } = parseFileInfo(url.replace(/\?.*/s, ''));
  downloads += 1;
  const name = `img_${Date.now()}_${downloads}.${extension || 'jpg'}`;
  return files.download(url, name);
}
