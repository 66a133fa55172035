import type { Album } from '@platform/photos';

/** Which media of the phone are asked for. */
export type DeviceMediaType = 'All' | 'Photos' | 'Videos';

/** A photo or video of the phone. */
export interface DeviceMediaAsset {
  /** The address of the file, by which a selection knows it. */
  id: string;
  path: string;
  /** A MIME type, or only what it begins with. */
  type: string;
  /** In seconds. */
  playableDuration?: number;
  format?: string;
  /** When it was made, on the pages of an album. The lower the order, the more recent. */
  section?: MediaSectionTitle;
}

export interface MediaSectionTitle {
  order: number;
  title: string;
}

/** What the agent has chosen, by id, in the order of choosing. */
export type MediaSelection = ReadonlyMap<string, DeviceMediaAsset>;

/** The rows of three of each section, by its title. */
export type MediaSections = ReadonlyMap<string, readonly DeviceMediaAsset[][]>;

/** An album of the phone, or the one that holds everything, which the phone does not know. */
export interface DeviceAlbum extends Partial<Pick<Album, 'id'>> {
  title: string;
  /** Left out once the album has a cover. */
  count?: number;
  isAllMediaAlbum?: true;
  coverPhoto?: DeviceMediaAsset;
}

export const isVideo = ({ type }: DeviceMediaAsset) => type.includes('video');
