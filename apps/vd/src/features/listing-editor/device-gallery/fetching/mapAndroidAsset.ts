import type { LibraryMedium } from '@platform/photos';
import type { DeviceMediaAsset } from './DeviceMediaAsset';

const lastPart = (text: string, separator: string) => text.split(separator).at(-1);

const getAssetFormat = ({ fileName, type }: Pick<LibraryMedium, 'fileName' | 'type'>) =>
  (fileName ? lastPart(fileName, '.') : lastPart(type, '/')) || undefined;

/** What the library of the phone tells of a medium, as the gallery keeps it. */
export const mapAndroidAsset = (medium: LibraryMedium): DeviceMediaAsset => ({
  id: medium.uri,
  path: medium.uri,
  type: medium.type,
  playableDuration: medium.duration || undefined,
  format: getAssetFormat(medium),
});
