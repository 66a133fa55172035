import type { MediaClass } from '@vd/shell/constants/mediaCodes';
import { useStore } from '@vd/shell/hooks';
import { useCallback } from 'react';
import type { ListingDocument } from '../document/ListingDocument';
import { getMediaFieldName } from '../document/mediaSections';
import type { UploadQueueEntry } from '../media/uploads/UploadQueueEntry';
import { editListingOf } from '../stores/editListingOf';

/** Takes what was uploaded into the listing, and leaves alone what the agent does meanwhile. */
export function useUpdateMediaAfterUpload() {
  const editor = editListingOf(useStore());
  const updateMediaAfterUpload = useCallback(
    (
      fresh: ListingDocument,
      entry: UploadQueueEntry | undefined,
      mediaClass: MediaClass,
      mediaId: number,
    ) => {
      const section = getMediaFieldName(mediaClass);
      if (!section) return;
      editor.mediaDetailScreen.removeMediaFromUploadQueue(entry, mediaClass);

      const { listing } = editor;
      const uploaded = fresh.media?.[section];
      const current = listing.media?.[section];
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
