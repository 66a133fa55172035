import type { PickedMedium } from '@platform/photos';
import type { DeviceMediaAsset } from './fetching/DeviceMediaAsset';

/** A photo or video that was chosen in the system's own picker. */
export function pickedAsset(
  { uri, mimeType, duration }: PickedMedium,
  kind: 'image' | 'video',
): DeviceMediaAsset {
  const type = mimeType || kind;
  return { id: uri, path: uri, type, format: type.split('/')[0], playableDuration: duration };
}

export const selectionOf = (assets: readonly DeviceMediaAsset[]) =>
  new Map(assets.map((asset) => [asset.id, asset]));
