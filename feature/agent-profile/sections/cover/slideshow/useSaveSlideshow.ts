import { success } from '@core/result';
import { useAtomValue, useSetAtom } from 'jotai';
import { useToast } from '../../../kit/toast/useToast';
import { useSaving } from '../../../kit/useSaving';
import { Screen } from '../../../Screen';
import { carouselMediaAtom } from '../../../state/profileAtoms';
import { agentIdAtom } from '../../../state/rootAtoms';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import {
  cropAgentMediaAction,
  deleteThenUploadMultipleAction,
  mediaIds,
} from '../media/coverAtoms';
import { filePartOf } from '../media/fileInfo';
import {
  isSlideshowItemCountValid,
  isWithinMaxFileSize,
  MAX_FILE_SIZE_BYTES,
  MIN_SLIDESHOW_PHOTOS,
} from '../media/limits';
import { sizeOf } from '../media/pickedPhotos';
import { photoUpload } from '../media/uploadParams';
import { buildSlideshowDeleteIds } from './buildSlideshowDeleteIds';
import { isExistingItem, type SlideshowItem, visibleItemsAtom } from './slideshowAtoms';

const isNewItem = (item: SlideshowItem) => !isExistingItem(item);

async function isAnyTooLarge(items: SlideshowItem[]) {
  const sizes = await Promise.all(items.map(({ originalUrl: uri }) => sizeOf({ uri })));
  return sizes.some((size) => !isWithinMaxFileSize(size, MAX_FILE_SIZE_BYTES));
}

/** Saves the slideshow as the editor shows it. */
export function useSaveSlideshow() {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const { showError } = useToast();
  const finish = useSaving();
  const agentId = useAtomValue(agentIdAtom);
  const visible = useAtomValue(visibleItemsAtom);
  const stored = useAtomValue(carouselMediaAtom) ?? [];
  const allExistingIds = useAtomValue(mediaIds);
  const crop = useSetAtom(cropAgentMediaAction);
  const replace = useSetAtom(deleteThenUploadMultipleAction);

  const added = visible.filter(isNewItem);
  const kept = visible.filter(isExistingItem);
  const cropped = kept.filter(({ isCropped }) => isCropped);
  const mediaIdsToDelete = buildSlideshowDeleteIds({
    allExistingIds,
    // Also what a save that failed halfway has left: its photos are uploaded again.
    deletedExistingIds: allExistingIds.filter((id) => !kept.some((item) => item.id === id)),
    hasExistingVisibleItems: kept.length > 0,
    hasNewItems: added.length > 0,
  });
  const lastPlace = Math.max(0, ...stored.map(({ sortOrder }) => sortOrder ?? 0));
  const isSetChanged = added.length > 0 || mediaIdsToDelete.length > 0;

  /** One crop after the other: each changes the list that the service keeps. */
  const save = async (agent: number) => {
    for (const { id, shownUrl } of cropped) {
      const cropRequest = { modifiedFile: filePartOf(shownUrl), agentId: agent };
      const outcome = await crop({ mediaId: String(id), cropRequest });
      if (outcome?.status !== 'success') return outcome;
    }
    if (!isSetChanged) return success();
    return replace({
      mediaIdsToDelete,
      // They are sent at the same time, and may arrive in another order.
      uploadParamsList: added.map(({ originalUrl, shownUrl, isCropped }, index) => ({
        ...photoUpload(agent, originalUrl, isCropped ? shownUrl : undefined),
        sortOrder: lastPlace + index + 1,
      })),
      existingMedia: stored.filter(({ mediaId }) => kept.some(({ id }) => id === mediaId)),
      agentId: agent,
    });
  };

  return async function handleSave() {
    if (!agentId) return;
    if (!isSlideshowItemCountValid(visible.length)) {
      const isFew = visible.length < MIN_SLIDESHOW_PHOTOS;
      showError({
        title: translate(
          isFew ? 'slideshow_minimum_photos_title' : 'photos_cant_be_uploaded_title',
        ),
      });
    } else if (await isAnyTooLarge(added)) {
      showError({ title: translate('upload_photo_file_size_error') });
    } else if (!isSetChanged && cropped.length === 0) {
      navigation.goBack();
    } else if (await finish(save(agentId))) {
      navigation.popTo(Screen.AgentProfile);
    }
  };
}
