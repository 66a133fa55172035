import { files } from '@platform/files';
import { MediaType } from '@vd/base/constants/mediaCodes';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { BackgroundUploadService } from '@vd/base/network/BackgroundUploadService';
import { useStore } from '@vd/domain/useStore';
import { useUpdateMediaAfterUpload } from '../../hooks/useUpdateMediaAfterUpload';
import { editListingOf } from '../../stores/editListingOf';
import type { UploadQueue, UploadQueueEntry } from '../uploads/UploadQueueEntry';
import { mediaTypes, type SectionClass } from './mediaClassRules';
import type { MediaAnalytics } from './usePhotoAnalytics';

const sizeOf = async ({ id, path = id }: UploadQueueEntry) =>
  files.size(await BackgroundUploadService.buildFilePath({ path })).catch(() => undefined);

/** Sends files of the phone to the listing. */
export function useUploadFiles(mediaClass: SectionClass, analytics: MediaAnalytics) {
  const store = useStore();
  const editor = editListingOf(store);
  const { tellFailure } = useOutcomes();
  const { updateMediaAfterUpload } = useUpdateMediaAfterUpload();
  const mediaType = mediaTypes[mediaClass];
  const { id } = editor.listing;

  return (picked: UploadQueue) => {
    if (picked.size === 0) return;
    // A link may have opened another listing while the agent chose them.
    if (editor.listing.id !== id) return tellFailure();
    analytics.sendUploadAttemptedEvent();
    editor.mediaDetailScreen.uploadMedia(
      picked,
      mediaClass,
      mediaType,
      editor.listing,
      store.auth.agentId,
      mediaType === MediaType.Image,
      (listing, mediaId, entry) => {
        store.listings.fetchInfo.isUpdate = true;
        analytics.sendUploadSuccessFulEvent();
        updateMediaAfterUpload(listing, entry, mediaClass, mediaId);
      },
      async (_, file) => {
        tellFailure();
        analytics.sendUploadFailureEvent(await sizeOf(file));
      },
    );
  };
}
