import type { DeviceMediaAsset } from '../../device-gallery/fetching/DeviceMediaAsset';

/** A file on its way to the listing, or the place of a link that is being added. */
export interface UploadQueueEntry extends Partial<DeviceMediaAsset> {
  id: string;
  /** In per cent, while the upload runs. */
  progress?: number;
}

export type UploadQueue = ReadonlyMap<string, UploadQueueEntry>;
