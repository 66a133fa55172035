import { type MediaClass, MediaStatusCodes } from '@vd/base/constants/mediaCodes';
import { useStore } from '@vd/domain/useStore';
import { useCallback } from 'react';
import type { ListingDocument, ListingMediaItem } from '../document/ListingDocument';
import { getMediaFieldName } from '../document/mediaSections';
import type { UploadQueueEntry } from '../media/uploads/UploadQueueEntry';
import { editListingOf } from '../stores/editListingOf';

/** All that is known of a medium before the listing is loaded again. It shows the file of the phone. */
const arrivedMedium = (
  id: number,
  { id: file, path = file }: UploadQueueEntry,
  others: readonly ListingMediaItem[],
): ListingMediaItem => ({
  id,
  statusCode: MediaStatusCodes.Act,
  sortOrder: Math.max(0, ...others.map(({ sortOrder = 0 }) => sortOrder)) + 1,
  V550: path,
});

/** Takes what was uploaded into the listing, and leaves alone what the agent does meanwhile. */
export function useUpdateMediaAfterUpload() {
  const editor = editListingOf(useStore());
  const updateMediaAfterUpload = useCallback(
    (
      fresh: ListingDocument | undefined,
      entry: UploadQueueEntry | undefined,
      mediaClass: MediaClass,
      mediaId: number,
    ) => {
      const section = getMediaFieldName(mediaClass);
      if (!section) return;
      editor.mediaDetailScreen.removeMediaFromUploadQueue(entry, mediaClass);

      const { listing } = editor;
      const current = listing.media?.[section];
      if (!fresh) {
        const others = current ?? [];
        // A save may have brought it meanwhile.
        if (!entry || others.some(({ id }) => id === mediaId)) return;
        const arrived = arrivedMedium(mediaId, entry, others);
        listing.media = { ...listing.media, [section]: [...others, arrived] };
        return;
      }
      const uploaded = fresh.media?.[section];
      const isKept = (id?: number) => id === mediaId || current?.some((item) => item.id === id);
      listing.media = {
        ...listing.media,
        // What else has arrived is taken in by the end of its own upload.
        [section]:
          uploaded && current && uploaded.length > current.length
            ? uploaded.filter(({ id }) => isKept(id))
            : uploaded,
      };
      if (fresh.media) listing.media.cover = fresh.media.cover;
      editor.updatePropertyUnit();
    },
    [editor],
  );
  return { updateMediaAfterUpload };
}
