import { useTranslate } from '@core/i18n';
import { PlusAddSmallOutline, Target2ZoomOutline } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { MediaSection } from '../../data/media/codes';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import type { MediaId } from '../actions/mediaUseCases';
import { GallerySectionHeader } from '../cards/GallerySectionHeader';
import type { GalleryItem, Medium } from '../media/GalleryItem';
import { MediaGrid, type MediaGridProps } from '../media/MediaGrid';
import { afterModal } from '../modals/afterModal';
import { galleryUIAtom, mediaLists } from '../state/galleryUIAtom';
import { uploadWorkflowStateAtom } from '../uploads/autoTagAtom';
import { FailedUploads } from '../uploads/FailedUploads';
import { isSectionDisabledAtom } from '../uploads/roomAtom';
import { uploadBatchStateAtom, uploadingItemsAtom } from '../uploads/uploadBatchStateAtom';
import { MediaViewer } from '../viewer/MediaViewer';
import { useViewer } from '../viewer/useViewer';
import { updateMediaOrderAtom } from './mediaHandlers';
import { QuestionModal } from './QuestionModal';
import { type Question, useMediumActions } from './useMediumActions';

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
  const isSectionDisabled = useAtomValue(isSectionDisabledAtom)(section);
  const viewer = useViewer(media);
  const actionsOf = useMediumActions(section);
  const [question, ask] = useState<Question>();

  const isEmpty =
    media.length === 0 && !children && !uploads.some((upload) => upload.mediaSection === section);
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
    const actions = actionsOf(medium, (it) => afterModal(() => ask(it)));
    return {
      medium,
      menu: showColumns ? [expand, ...actions] : actions,
      onClick: open,
      label: medium.caption,
      isTagging,
    };
  });
  const questionModal = (
    <QuestionModal question={question} section={section} onClose={() => ask(undefined)} />
  );
  const isPhotos = section === MediaSection.Photo;
  return (
    <View style={{ gap: spacing('x3') }}>
      <GallerySectionHeader
        id={`${id}-header`}
        heading={t(`section_${id}`)}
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
  const [chosen, setChosen] = useState<MediaId[]>();
  const placeOf = ({ id }: Medium) => {
    const place = chosen?.indexOf(id) ?? 0;
    return place < 0 ? stored.length : place;
  };
  const media = [...stored].sort((one, other) => placeOf(one) - placeOf(other));

  async function updateMediaGrid(from: number, to: number, data: GalleryItem[]) {
    const photos = data.map(({ medium }) => medium);
    const order = photos.map(({ id }) => id);
    setChosen(order);
    await store(from, to, photos);
    // The agent may have chosen another one meanwhile.
    setChosen((newest) => (newest === order ? undefined : newest));
  }
  return { media, updateMediaGrid };
}
