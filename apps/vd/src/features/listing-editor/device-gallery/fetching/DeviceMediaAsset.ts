import type { Album, LibraryMedium, PickedMedium } from '@platform/photos';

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

const COLUMNS = 3;

/** Adds media to the rows of their sections. One that is there already is not added again. */
export function formatMediaBySection(
  assets: readonly DeviceMediaAsset[],
  sections: MediaSections = new Map(),
): MediaSections {
  const added = new Map(sections);
  for (const asset of assets) {
    const title = asset.section?.title ?? '';
    const rows = added.get(title) ?? [];
    if (rows.some((row) => row.some(({ id }) => id === asset.id))) continue;
    const last = rows.at(-1);
    added.set(
      title,
      last && last.length < COLUMNS ? [...rows.slice(0, -1), [...last, asset]] : [...rows, [asset]],
    );
  }
  return added;
}

export const getSectionMediaAmount = (sections: MediaSections) =>
  [...sections.values()].flat(2).length;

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
