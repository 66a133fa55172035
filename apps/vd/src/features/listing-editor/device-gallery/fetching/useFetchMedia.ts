/*
 * Holds the state of the gallery: the albums, the media of one album in sections, and where its
 * next page begins. Albums are read in one of two ways, picked by a feature flag, and both take
 * their covers from fetchCoverPhoto. Media are read page by page: each page is mapped, dated,
 * filtered and merged into the sections, and a refresh takes the same path from the first page.
 * The caller hands paginationInfo back to get the next page. Errors of the library are logged, not
 * thrown.
 */
import { Newest } from '@core/lifecycle';
import { type MediaKind, photoLibrary } from '@platform/photos';
import { LogLevel } from '@vd/base/constants/logLevels';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Logger } from '@vd/base/logging/Logger';
import { useStore } from '@vd/domain/useStore';
import { useCallback, useState } from 'react';
import {
  type DeviceAlbum,
  type DeviceMediaAsset,
  type DeviceMediaType,
  formatMediaBySection,
  getSectionMediaAmount,
  type MediaSections,
  mapAndroidAsset,
} from './DeviceMediaAsset';
import { fetchCoverPhoto } from './fetchCoverPhoto';
import {
  ALL_MEDIA_ALBUM_COVER_PHOTO_FETCH_TIMEOUT_MS,
  MEDIA_ALBUM_COVER_PHOTO_FETCH_TIMEOUT_MS,
  MEDIA_TYPE_TO_ALBUM_TITLE_MAP,
  UNSUPPORTED_TYPES,
} from './galleryConstants';
import { useCommon } from './useCommon';

interface AlbumsOptions {
  mediaType: DeviceMediaType;
  /** Puts the album of everything first. */
  includeAllAlbum?: boolean;
  /** Leaves out the albums without a medium to show. */
  includeCoverPhoto?: boolean;
  /** The list is shown after every so many albums, and at the end. */
  chunkSize?: number;
  onLoadEnd?: () => void;
}

interface PaginationInfo {
  /** Where the next page begins. */
  start?: string;
  hasNext: boolean;
}

interface MediaOptions {
  mediaType: DeviceMediaType;
  album: DeviceAlbum;
  amount: number;
  paginationInfo: PaginationInfo;
  /** Replaces what was there. */
  isRefresh?: boolean;
  onLoadEnd?: () => void;
}

type RefreshOptions = Omit<MediaOptions, 'paginationInfo' | 'amount' | 'isRefresh'> & {
  /**
   * At least this many are read. With 45 media on screen and no amount given, 45 are asked for.
   */
  amount?: number;
};

const kindsOf: Record<DeviceMediaType, MediaKind[]> = {
  All: ['images', 'videos'],
  Photos: ['images'],
  Videos: ['videos'],
};

/**
 * Without a start the library is read from its beginning, and hasNext has to be true for
 * fetchMedia to ask at all.
 */
const firstPage: PaginationInfo = { hasNext: true };
const WATCH_TIME = 15_000;

/** Logs an operation that takes too long. Returns how to stop watching it. */
function watch(action: string, message: string, details: unknown) {
  const log = () => Logger.log(LogLevel.Debug, action, message, message, details);
  const timer = setTimeout(log, WATCH_TIME);
  return () => clearTimeout(timer);
}

const logError = (action: string, requestInfo: string, details: unknown, error: unknown) =>
  Logger.log(
    LogLevel.Error,
    action,
    'error callback triggered',
    requestInfo,
    details,
    undefined,
    error,
  );

/**
 * Makes a new object, so the album that was passed in keeps its count.
 */
const withCover = (album: DeviceAlbum, coverPhoto: DeviceMediaAsset): DeviceAlbum => ({
  ...album,
  coverPhoto,
  count: undefined,
});

/** Reads the albums of the phone, and the media of one, for the screen that shows them. */
export function useFetchMedia() {
  const { formatMessage } = useLocalize();
  const isNewLogic = !!useStore().features.data['mobile-new-android-gallery-logic'];
  const { getSection } = useCommon();
  const [albums, setAlbums] = useState<readonly DeviceAlbum[]>([]);
  const [mediaSections, setMediaSections] = useState<MediaSections>(new Map());
  const [paginationInfo, setPaginationInfo] = useState(firstPage);
  // Kept in state so that one instance lasts through all renders. fetchMedia depends on it, and
  // would change at each render if it were made anew.
  const [pages] = useState(() => new Newest());

  const fetchAlbums = useCallback(
    async (options: AlbumsOptions) => {
      const { mediaType, includeAllAlbum, includeCoverPhoto, chunkSize, onLoadEnd } = options;
      const kinds = kindsOf[mediaType];
      const all: DeviceAlbum = {
        title: formatMessage({ id: MEDIA_TYPE_TO_ALBUM_TITLE_MAP[mediaType] }),
        isAllMediaAlbum: true,
      };
      // Filled while the covers come in. The watcher holds this same array, so a late log shows
      // how far the reading got and how long each cover took.
      const covers: unknown[] = [];
      const coverOf = async (album: DeviceAlbum, limit?: number) => {
        const begun = Date.now();
        const fetching = fetchCoverPhoto(kinds, album.id);
        // Past the limit the cover is null, though the fetch itself runs on unheeded. Without a
        // limit the wait is as long as the fetch.
        const cover = await (limit ? nullIfTimeout(fetching, limit) : fetching);
        covers.push({ album, cover, milliseconds: Date.now() - begun });
        return cover;
      };

      /** Each album is shown as soon as its cover is known, and a slow one is left out. */
      const fetchOneByOne = async () => {
        let shown: DeviceAlbum[] = [];
        if (includeAllAlbum) {
          const cover = await coverOf(all, ALL_MEDIA_ALBUM_COVER_PHOTO_FETCH_TIMEOUT_MS);
          // The album of everything stays even without a cover, unlike the others below.
          shown = [cover ? withCover(all, cover) : all];
          setAlbums(shown);
        }
        const found = await photoLibrary.albums();
        if (!includeCoverPhoto) return setAlbums([...shown, ...found]);
        for (const album of found) {
          const cover = await coverOf(album, MEDIA_ALBUM_COVER_PHOTO_FETCH_TIMEOUT_MS);
          if (!cover) continue;
          shown = [...shown, withCover(album, cover)];
          // Each update needs a new array, which is why shown is rebuilt above and not pushed to.
          setAlbums(shown);
        }
      };

      const fetchInChunks = async () => {
        const found = await photoLibrary.albums();
        const listed = includeAllAlbum ? [all, ...found] : found;
        if (!includeCoverPhoto) return setAlbums(listed);
        const shown: DeviceAlbum[] = [];
        for (const [index, album] of listed.entries()) {
          const cover = await coverOf(album);
          if (cover) shown.push(withCover(album, cover));
          // With a chunkSize of 3 and 8 albums the list is set at indexes 3, 6 and 7, the last
          // because it is the end.
          const isChunkFull = chunkSize && index > 0 && index % chunkSize === 0;
          // A copy, since shown is pushed to later and React skips an update with the same array.
          if (isChunkFull || index === listed.length - 1) setAlbums([...shown]);
        }
      };

      const stopWatching = watch('Albums fetch', 'albums fetch timeout', { options, covers });
      try {
        await (isNewLogic ? fetchOneByOne() : fetchInChunks());
      } catch (error) {
        const logic = isNewLogic ? ' on new fetch logic' : '';
        logError('Albums fetch', `error callback triggered${logic}`, options, error);
      } finally {
        stopWatching();
        // Runs after a failure too, so a loader that waits for it can stop.
        onLoadEnd?.();
      }
    },
    [formatMessage, isNewLogic],
  );

  const fetchMedia = useCallback(
    async ({
      mediaType,
      album,
      amount,
      paginationInfo: { start, hasNext },
      isRefresh = false,
      onLoadEnd,
    }: MediaOptions) => {
      // Leaves before the try, so onLoadEnd is not called when there is nothing more to read.
      if (!hasNext) return;
      // A page that was asked for before the list was read anew belongs to the old one.
      const isCurrent = isRefresh ? pages.begin() : pages.follow();
      // The album of everything has no id, and so the query covers the whole library.
      const query = { kinds: kindsOf[mediaType], amount, album: album.id, after: start };
      const stopWatching = watch('Photos fetch', 'photos fetch timeout', query);
      try {
        const { media: found, next } = await photoLibrary.page(query);
        // An outdated page changes neither the sections nor the cursor, but onLoadEnd is still
        // called for it.
        if (!isCurrent()) return;
        const page = found
          .map((medium) => ({
            ...mapAndroidAsset(medium),
            section: getSection(medium.modified),
          }))
          .filter(({ format = '' }) => !UNSUPPORTED_TYPES.includes(format));
        // The updater gets the latest sections, so fetchMedia need not depend on them. A refresh
        // passes undefined and starts from an empty map.
        setMediaSections((shown) => formatMediaBySection(page, isRefresh ? undefined : shown));
        // Goes by the cursor, not by how many media were kept: a page of nothing but gifs adds no
        // rows, yet the next one can still be read.
        setPaginationInfo({ start: next, hasNext: next !== undefined });
      } catch (error) {
        logError('Photos fetch', 'error callback triggered', query, error);
      } finally {
        stopWatching();
        onLoadEnd?.();
      }
    },
    [getSection, pages],
  );

  /** Reads all that is shown once more, in one page. */
  const refreshMedia = ({ amount = 1, ...options }: RefreshOptions) =>
    fetchMedia({
      ...options,
      amount: Math.max(amount, getSectionMediaAmount(mediaSections)),
      paginationInfo: firstPage,
      isRefresh: true,
    });

  return { albums, mediaSections, paginationInfo, fetchAlbums, fetchMedia, refreshMedia };
}

/** What a promise brings in time; nothing when it takes longer, and then nobody waits for it. */
function nullIfTimeout<Value>(promise: Promise<Value>, milliseconds: number) {
  let timer: ReturnType<typeof setTimeout>;
  // The function given to a Promise runs at once, so timer is set before the race can end.
  const timeout = new Promise<null>((resolve) => {
    timer = setTimeout(() => resolve(null), milliseconds);
  });
  // A failure that comes before the limit is passed on. One that comes later is swallowed by the
  // race, which has already settled.
  return Promise.race([promise, timeout]).finally(() => clearTimeout(timer));
}
