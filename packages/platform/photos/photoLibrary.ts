import type { MediaKind } from './photos';

export interface Album {
  id: string;
  title: string;
  count: number;
}

export interface LibraryMedium {
  uri: string;
  fileName: string;
  type: 'photo' | 'video';
  /** Seconds since 1970. */
  modified: number;
  /** Seconds; 0 for photos. */
  duration: number;
}

export interface LibraryPage {
  media: LibraryMedium[];
  /** Where the next page begins; nothing on the last one. */
  next?: string;
}

const mediaTypes = { images: 'photo', videos: 'video' } as const;

async function library() {
  const media: typeof import('expo-media-library/legacy') = require('expo-media-library/legacy');
  const { granted } = await media.requestPermissionsAsync(false, ['photo', 'video']);
  if (!granted) throw new Error('The photo library is closed to the app.');
  return media;
}

/** The phone's own collection. Asks for access when needed, and fails without it. */
export const photoLibrary = {
  async albums(): Promise<Album[]> {
    const albums = await (await library()).getAlbumsAsync({ includeSmartAlbums: true });
    return albums.map(({ id, title, assetCount }) => ({ id, title, count: assetCount }));
  },

  /** The newest media first: of one album, or of the whole collection. */
  async page({
    kinds,
    amount,
    album,
    after,
  }: {
    kinds: MediaKind[];
    amount: number;
    album?: string;
    after?: string;
  }): Promise<LibraryPage> {
    const { assets, endCursor, hasNextPage } = await (await library()).getAssetsAsync({
      mediaType: kinds.map((kind) => mediaTypes[kind]),
      first: amount,
      album,
      after,
      sortBy: 'modificationTime',
    });
    return {
      media: assets.map(({ uri, filename, mediaType, modificationTime, duration }) => ({
        uri,
        fileName: filename,
        type: mediaType === 'video' ? 'video' : 'photo',
        modified: modificationTime / 1000,
        duration,
      })),
      next: hasNextPage ? endCursor : undefined,
    };
  },

  /** The file behind a medium: iPhones name media by an address that only their library reads. */
  async file(uri: string) {
    if (!uri.startsWith('ph://')) return uri;
    const { localUri } = await (await library()).getAssetInfoAsync(uri.slice('ph://'.length));
    if (!localUri) throw new Error('The photo library did not hand out the file.');
    return localUri;
  },

  /** Adds a file of the app to the collection. */
  async save(uri: string) {
    await (await library()).saveToLibraryAsync(uri);
  },
};
