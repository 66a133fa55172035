/*
 * Draws one section of the gallery with its header, failed uploads, grid and viewer, and builds
 * the menu of each medium. The media come from galleryUIAtom through useMedia, which lays a
 * freshly dragged order over the stored one. Most menu actions go straight to the atoms in
 * mediaHandlers, but a caption or an appeal needs text first: it becomes a Question in the state
 * of UploadedMedia, QuestionModal asks for the text, and submitting it calls the atom.
 */
import { useTranslate } from '@core/i18n';
import {
  DeleteRemoveGarbageWasteTrashCanOutline,
  EditPencilWriteOutline,
  ImagesOutline,
  LawLegalTermsImprintBalanceOutline,
  PlusAddSmallOutline,
  RotateOutline,
  StarOutline,
  Target2ZoomOutline,
  type TesselIcon,
} from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { ListingCreationFeatureKey } from '../../../data/entitlements/codes';
import { MediaSection } from '../../../data/media/codes';
import { MAX_CAPTION_LENGTH } from '../../../data/media/limits';
import { galleryUIAtom, isSuspended, mediaLists } from '../../../draft/media/galleryUIAtom';
import { galleryValidationAtom } from '../../../draft/media/galleryValidation';
import type { MediaId } from '../../../draft/media/mediaUseCases';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import { GallerySectionHeader } from '../cards/GallerySectionHeader';
import type { GalleryItem, Medium } from '../media/GalleryItem';
import { MediaGrid, type MediaGridProps } from '../media/MediaGrid';
import { afterModal } from '../modals/afterModal';
import type { MediaMenuAction } from '../modals/MediaMenuBottomSheet';
import { TextModal } from '../modals/TextModal';
import { useEntitlement } from '../state/entitlements';
import { uploadWorkflowStateAtom } from '../uploads/autoTagAtom';
import { FailedUploads } from '../uploads/FailedUploads';
import { isSectionDisabledAtom, roomAtom } from '../uploads/roomAtom';
import { uploadBatchStateAtom, uploadingItemsAtom } from '../uploads/uploadBatchStateAtom';
import { MediaViewer } from '../viewer/MediaViewer';
import { useViewer } from '../viewer/useViewer';
import {
  deleteMediumAtom,
  pickVideoThumbnailAtom,
  rotateAtom,
  sendAppealAtom,
  setCoverAtom,
  updateCaptionAtom,
  updateMediaOrderAtom,
} from './mediaHandlers';

/**
 * The id is part of test ids and of translation keys: "virtual_tours" gives
 * "section_virtual_tours" as the heading. Changing one here needs a matching key in the
 * translations. showColumns also decides whether the menu starts with the row that expands a
 * medium.
 */
const looks = {
  [MediaSection.Photo]: { id: 'photos', showColumns: true },
  [MediaSection.FloorPlan]: { id: 'floorplans', showColumns: true },
  [MediaSection.Video]: { id: 'videos', showColumns: false },
  [MediaSection.VirtualTour]: { id: 'virtual_tours', showColumns: false },
};

interface Props extends Pick<MediaGridProps, 'onOpenMenu' | 'scrollRef'> {
  section: MediaSection;
  onAdd: () => void;
  /** What else belongs to the section. */
  children?: ReactNode;
}

/** The media that the agent has added to a section. An empty one does not show. */
export function UploadedMedia({ section, onOpenMenu, scrollRef, onAdd, children }: Props) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const { id, showColumns } = looks[section];
  const { media, updateMediaGrid } = useMedia(section);
  const uploads = useAtomValue(uploadBatchStateAtom);
  const uploadingItems = useAtomValue(uploadingItemsAtom)(section);
  const { uploadedMediaItems: tagging } = useAtomValue(uploadWorkflowStateAtom);
  const isFull = useAtomValue(roomAtom)(section) <= 0;
  const { maxUnitPhotos } = useAtomValue(galleryValidationAtom);
  const isSectionDisabled = useAtomValue(isSectionDisabledAtom)(section);
  // Gets the media in the order shown, not the stored one, so that the index of a grid item opens
  // the same medium right after a drag.
  const viewer = useViewer(media);
  // Hides the table of the same name further down. This one is a function that turns a medium into
  // its menu rows.
  const actionsOf = useMediumActions(section);
  // Holds at most one question. Undefined means that no dialog is open.
  const [question, ask] = useState<Question>();

  // Uploads count as content, so the section already shows while its first medium is on the way.
  // Children count too, unless they are falsy, as with a condition that does not hold.
  const isEmpty =
    media.length === 0 && !children && !uploads.some((upload) => upload.mediaSection === section);
  // Comes after all the hooks above, which must run on every render.
  if (isEmpty) return null;

  const items = media.map((medium, index): GalleryItem => {
    const open = () => viewer.select(index);
    const expand = {
      id: 'option-expand',
      title: t('media_item_cta_expand'),
      icon: Target2ZoomOutline,
      onPress: open,
    };
    const isTagging = tagging.some((photo) => photo.id === medium.id);
    // From the grid, the question waits until the menu has closed. The viewer further down passes
    // ask itself and opens the dialog without that delay.
    const actions = actionsOf(medium, (it) => afterModal(() => ask(it)));
    return {
      medium,
      menu: showColumns ? [expand, ...actions] : actions,
      onClick: open,
      label: medium.caption,
      isTagging,
    };
  });
  // Built once and placed either inside the open viewer or beside the grid, never in both. The
  // question itself lives in this component, so it does not depend on whether the viewer is open.
  const questionModal = (
    <QuestionModal question={question} section={section} onClose={() => ask(undefined)} />
  );
  const isPhotos = section === MediaSection.Photo;
  return (
    <View style={{ gap: spacing('x3') }}>
      <GallerySectionHeader
        id={`${id}-header`}
        heading={t(`section_${id}`)}
        subHeading={isPhotos && isFull && t('photos_full', { photos: maxUnitPhotos })}
        callToAction={{
          icon: PlusAddSmallOutline,
          label: t('add_media'),
          onClick: onAdd,
          isDisabled: isSectionDisabled,
        }}
      />
      <FailedUploads section={section} />
      <MediaGrid
        data={items}
        id={id}
        showColumns={showColumns}
        uploading={uploadingItems}
        onOpenMenu={onOpenMenu}
        onReorder={isPhotos ? updateMediaGrid : undefined}
        scrollRef={scrollRef}
      />
      {children}
      {viewer.isOpen ? (
        <MediaViewer
          title={t(`section_${id}`)}
          id={`${id}-viewer`}
          mediaItems={media}
          viewer={viewer}
          // The caption has a button of its own there.
          actionsOf={(medium) =>
            actionsOf(medium, ask).filter((action) => action.id !== 'option-caption')
          }
          updateCaptionCta={
            isPhotos
              ? {
                  text: t('add_caption'),
                  // Asks at once, without the wait that the menu of the grid goes through.
                  onClick: (medium) => ask({ kind: 'caption', medium }),
                }
              : undefined
          }
        >
          {questionModal}
        </MediaViewer>
      ) : (
        questionModal
      )}
    </View>
  );
}

/** The media of a section. Photos keep an order that the agent has just chosen until it is stored. */
function useMedia(section: MediaSection) {
  const stored: Medium[] = useAtomValue(galleryUIAtom)[mediaLists[section]];
  const store = useSetAtom(updateMediaOrderAtom);
  // Stays undefined outside of a drag. All places are then 0, and as the sort is stable, the
  // stored order remains.
  const [chosen, setChosen] = useState<MediaId[]>();
  // A medium that the chosen order does not know, such as one uploaded meanwhile, goes to the end.
  // With 1, 2, 3, 4 stored and 3, 1, 2 chosen, photo 4 gets place 4 and the grid shows 3, 1, 2, 4.
  const placeOf = ({ id }: Medium) => {
    const place = chosen?.indexOf(id) ?? 0;
    return place < 0 ? stored.length : place;
  };
  // Sorts a copy, since sort works in place and the stored list belongs to the atom.
  const media = [...stored].sort((one, other) => placeOf(one) - placeOf(other));

  async function updateMediaGrid(from: number, to: number, data: GalleryItem[]) {
    const photos = data.map(({ medium }) => medium);
    // A new array for each drag. The check after storing compares it by identity, so two drags
    // that lead to the same ids are still told apart.
    const order = photos.map(({ id }) => id);
    // Set before the wait, or the photo would jump back to its old place until the new order is
    // stored.
    setChosen(order);
    await store(from, to, photos);
    // The agent may have chosen another one meanwhile.
    setChosen((newest) => (newest === order ? undefined : newest));
  }
  return { media, updateMediaGrid };
}

interface QuestionModalProps {
  question?: Question;
  section: MediaSection;
  onClose: () => void;
}

/** Asks for the caption of a medium, or why its suspension is wrong. */
function QuestionModal({ question, section, onClose }: QuestionModalProps) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const handleCaptionUpdate = useSetAtom(updateCaptionAtom);
  const sendAppeal = useSetAtom(sendAppealAtom);
  // Closing clears the question, which removes the dialog. The next question starts with a new
  // one.
  if (!question) return null;

  const { kind, medium } = question;
  return kind === 'caption' ? (
    <TextModal
      headline={t('caption_heading')}
      label={t('caption_label')}
      text={medium.caption ?? ''}
      maxLength={MAX_CAPTION_LENGTH}
      action={t('caption_save')}
      onSubmit={(caption) => handleCaptionUpdate(medium, caption, section)}
      onClose={onClose}
    />
  ) : (
    <TextModal
      headline={t('appeal_heading')}
      label={t('appeal_label')}
      maxLength={200}
      action={t('appeal_send')}
      onSubmit={(reason) => sendAppeal(medium, reason)}
      onClose={onClose}
    />
  );
}

/** What the agent has to write before something happens to a medium. */
interface Question {
  kind: 'caption' | 'appeal';
  /**
   * The medium as it was when the question was asked. updateCaptionAtom sends its fields along
   * with the new caption, so they are not read again on submit.
   */
  medium: Medium;
}

/**
 * These names also form the row ids and translation keys: "caption" gives "option-caption", which
 * the viewer filters out, and "media_item_cta_caption".
 */
type Action = 'cover' | 'caption' | 'rotate' | 'appeal' | 'thumbnail' | 'delete';

const icons: Record<Action, TesselIcon> = {
  cover: StarOutline,
  caption: EditPencilWriteOutline,
  rotate: RotateOutline,
  appeal: LawLegalTermsImprintBalanceOutline,
  thumbnail: ImagesOutline,
  delete: DeleteRemoveGarbageWasteTrashCanOutline,
};

/**
 * The order here is the order of the menu rows, before isPossible drops some. A suspended photo
 * without an appeal keeps caption, rotate, appeal and delete. The cover photo, if not suspended,
 * keeps caption, rotate and delete.
 */
const actionsOf: Record<MediaSection, Action[]> = {
  [MediaSection.Photo]: ['cover', 'caption', 'rotate', 'appeal', 'delete'],
  [MediaSection.FloorPlan]: ['appeal', 'delete'],
  [MediaSection.Video]: ['cover', 'thumbnail', 'delete'],
  [MediaSection.VirtualTour]: ['thumbnail', 'delete'],
};

/** What can be done with a medium of a section. `ask` opens the dialog of a question. */
function useMediumActions(section: MediaSection) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { hasEntitlement } = useEntitlement();
  const setCoverImage = useSetAtom(setCoverAtom);
  const handleRotate = useSetAtom(rotateAtom);
  const pickVideoThumbnail = useSetAtom(pickVideoThumbnailAtom);
  const handleDelete = useSetAtom(deleteMediumAtom);

  const isPossible = (action: Action, medium: Medium) => {
    // Only a suspended medium can be appealed, and only until an appeal has been sent.
    if (action === 'appeal') return isSuspended(medium) && !medium.appealSent;
    if (action !== 'cover') return true;
    // The entitlement matters for videos alone. Photos may become the cover without it, and the
    // other sections do not list the action.
    const mayCover =
      section !== MediaSection.Video || hasEntitlement(ListingCreationFeatureKey.CoverVideo);
    return mayCover && !medium.isCover && !isSuspended(medium);
  };

  // The function returned uses no hooks itself, so it may be called in a loop over the media and
  // again from the viewer.
  return (medium: Medium, ask: (question: Question) => void): MediaMenuAction[] => {
    const presses: Record<Action, () => void> = {
      cover: () => setCoverImage(medium),
      caption: () => ask({ kind: 'caption', medium }),
      rotate: () => handleRotate(medium),
      appeal: () => ask({ kind: 'appeal', medium }),
      thumbnail: () => pickVideoThumbnail(medium),
      // The section goes along because the handler treats photos differently: it may refuse to
      // delete one that an active listing still needs.
      delete: () => handleDelete(medium, section),
    };
    return actionsOf[section]
      .filter((action) => isPossible(action, medium))
      .map((action) => ({
        id: `option-${action}`,
        title: t(`media_item_cta_${action}`),
        icon: icons[action],
        onPress: presses[action],
      }));
  };
}
