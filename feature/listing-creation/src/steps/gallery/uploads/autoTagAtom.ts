import type { ListingImage } from '@core/local-database';
import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import { flowAtom, watchOpening } from '../../../base/flowAtom';
import { hasShownAutoTaggingModalAtom } from '../../../base/parameterAtoms';
import { galleryUIAtom } from '../../../draft/media/galleryUIAtom';
import {
  autoTagMediaActionAtom,
  checkMediaStatusActionAtom,
} from '../../../draft/media/mediaActions';
import { currentUserResultAtom } from '../../../draft/resultAtoms';
import { trackAutoTagsAtom } from '../state/galleryEvents';

interface UploadWorkflow {
  step: 'idle' | 'autotagging';
  uploadedMediaItems: ListingImage[];
}
const idle: UploadWorkflow = { step: 'idle', uploadedMediaItems: [] };

/** What follows the upload of photos: AI names what it sees in them. */
export const uploadWorkflowStateAtom = flowAtom(idle);

/** How many photos AI has named since the wizard opened, when the listing had so many. */
export const taggedPhotosAtom = flowAtom({ named: 0, photos: 0 });

/** Tells the agent, once in each launch, who has named the photos. */
export const shouldShowAutoTaggingModalAtom = flowAtom(false);

export const autoTagAtom = atom(
  null,
  async (get, set, listingId: number, uploadedMediaItems: ListingImage[], draftId?: string) => {
    const isStillOpen = watchOpening(get);
    const agentId = succeededOr(get(currentUserResultAtom), undefined)?.id ?? '';
    const photos = { listingId, agentId, uploadedMediaItems };
    // The agent may have gone on to another listing, which has nothing to say of these photos.
    if (get(galleryUIAtom).listingId !== listingId) {
      await set(autoTagMediaActionAtom, { ...photos, draftId });
      return;
    }

    set(uploadWorkflowStateAtom, { step: 'autotagging', uploadedMediaItems });
    const outcome = await set(autoTagMediaActionAtom, photos);
    if (!isStillOpen()) return;

    // Of two batches the later one has the word.
    const isNewest = get(uploadWorkflowStateAtom).uploadedMediaItems === uploadedMediaItems;
    if (isNewest) set(uploadWorkflowStateAtom, idle);
    if (outcome.status !== 'success') return;

    const { taggedMedia } = outcome.data;
    set(trackAutoTagsAtom, idsOf(taggedMedia));
    if (isNewest) {
      const named = get(taggedPhotosAtom).named + taggedMedia.length;
      set(taggedPhotosAtom, { named, photos: get(galleryUIAtom).orderedImages.length });
    }
    if (!get(hasShownAutoTaggingModalAtom)) {
      set(hasShownAutoTaggingModalAtom, true);
      set(shouldShowAutoTaggingModalAtom, true);
    }
    await set(checkMediaStatusActionAtom, { mediaIds: idsOf(uploadedMediaItems) });
  },
);

const idsOf = (media: ListingImage[]) => media.map(({ id }) => id);
