/*
 * Finds a cover by asking the library for one medium at a time and following the cursor past those
 * that can't be used. It gives undefined when the library runs out or after ten tries. An error of
 * the library is not caught here and reaches the caller.
 */
import { type MediaKind, photoLibrary } from '@platform/photos';
import { LogLevel } from '@vd/base/constants/logLevels';
import { Logger } from '@vd/base/logging/Logger';
import { type DeviceMediaAsset, mapAndroidAsset } from './DeviceMediaAsset';
import { UNSUPPORTED_TYPES } from './galleryConstants';

const MAX_ATTEMPTS = 10;

const logCover = (message: string, details: unknown) =>
  Logger.log(LogLevel.Debug, 'Album cover photo fetch', message, message, details);

/** The newest medium of an album, or of the whole library, that can be shown. */
export async function fetchCoverPhoto(
  kinds: MediaKind[],
  album?: string,
): Promise<DeviceMediaAsset | undefined> {
  let after: string | undefined;
  for (let attempt = 0; attempt < MAX_ATTEMPTS; attempt += 1) {
    const { media, next } = await photoLibrary.page({ kinds, amount: 1, album, after });
    const [asset] = media.map(mapAndroidAsset);
    if (!asset) return undefined;
    // A medium without a known format is passed over too.
    if (asset.format && !UNSUPPORTED_TYPES.includes(asset.format.trim())) return asset;

    logCover('photo is not supported', { kinds, album, attempt, asset });
    if (!next) return undefined;
    after = next;
  }
  logCover('attempts limit reached', { kinds, album, attempt: MAX_ATTEMPTS });
  return undefined;
}
