import { type RouteProp, useRoute } from '@react-navigation/native';
import {
  CropOutline,
  CrossedCircleOutline,
  DeleteRemoveGarbageWasteTrashCanOutline,
  ImagesOutline,
} from '@tessel/icons';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { ActionRow, type MediaAction } from '../../../kit/ActionRow';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { MediaPreviewWrapper } from '../editing/MediaPreviewWrapper';
import { ModeratedPhoto } from '../editing/ModeratedPhoto';
import { PreviewMode } from '../editing/PreviewMode';
import { useCropping } from '../editing/useCropping';
import { useDeleteMedia } from '../editing/useDeleteMedia';
import { MAX_SLIDESHOW_PHOTOS } from '../media/limits';
import { useModerate } from '../media/moderationAtoms';
import {
  cropItemAtom,
  isExistingItem,
  removeSelectedItemAtom,
  selectedImageIndexAtom,
  selectedItemAtom,
  slideshowItemsAtom,
  visibleItemsAtom,
} from './slideshowAtoms';
import { usePickImages } from './usePickImages';
import { useSaveSlideshow } from './useSaveSlideshow';

type Verdicts = ReturnType<typeof useModerate>;

/** The photos in their order, to choose the one to work on. */
function Strip({ verdictOn }: Pick<Verdicts, 'verdictOn'>) {
  const translate = useAgentsTranslation();
  const items = useAtomValue(visibleItemsAtom);
  const [selectedIndex, select] = useAtom(selectedImageIndexAtom);
  return (
    <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.thumbnails}>
      {items.map(({ id, shownUrl }, index) => (
        <Pressable
          key={id}
          accessibilityRole="button"
          accessibilityLabel={translate('slideshow_photo_n', { n: index + 1 })}
          accessibilityState={{ selected: index === selectedIndex }}
          onPress={() => select(index)}
          style={[styles.thumbnail, index === selectedIndex && styles.selected]}
        >
          <ModeratedPhoto
            uri={shownUrl}
            isThumbnail
            isSuspended={verdictOn(shownUrl) === 'suspended'}
            style={styles.filling}
          />
        </Pressable>
      ))}
    </ScrollView>
  );
}

/** The photos of the cover that take turns. */
export function SlideshowPreviewScreen() {
  const { params } = useRoute<RouteProp<{ preview?: { mode: PreviewMode } }>>();
  const translate = useAgentsTranslation();
  const all = useAtomValue(slideshowItemsAtom);
  const items = useAtomValue(visibleItemsAtom);
  const selected = useAtomValue(selectedItemAtom);
  const setCropped = useSetAtom(cropItemAtom);
  const removeSelected = useSetAtom(removeSelectedItemAtom);
  const verdicts = useModerate(items.map(({ shownUrl }) => shownUrl));
  const { crop, isDownloading } = useCropping({ showDiscardConfirmation: true });
  const handlePickImages = usePickImages();
  const handleSave = useSaveSlideshow();
  const removeAll = useDeleteMedia(translate('delete_slideshow_question'));

  const actions: MediaAction[] = [
    {
      icon: ImagesOutline,
      label: translate('add'),
      onPress: handlePickImages,
      disabled: items.length >= MAX_SLIDESHOW_PHOTOS,
    },
    {
      icon: CropOutline,
      label: translate('crop'),
      onPress: () => selected && crop(selected.originalUrl, (uri) => setCropped(selected.id, uri)),
      disabled: !selected || isDownloading,
    },
    {
      icon: CrossedCircleOutline,
      label: translate('remove_photo'),
      onPress: removeSelected,
      disabled: !selected,
    },
  ];
  if (params?.mode === PreviewMode.Existing) {
    actions.push({
      icon: DeleteRemoveGarbageWasteTrashCanOutline,
      label: translate('delete_all'),
      onPress: () => removeAll(all.filter(isExistingItem).map(({ id }) => id)),
    });
  }

  return (
    <MediaPreviewWrapper
      title={translate('slideshow')}
      onSave={handleSave}
      isSaveDisabled={verdicts.isLoading || verdicts.isSuspended}
      contentStyle={styles.content}
    >
      <ModeratedPhoto
        uri={selected?.shownUrl}
        isSuspended={verdicts.verdictOn(selected?.shownUrl) === 'suspended'}
        style={styles.photo}
      />
      <Strip verdictOn={verdicts.verdictOn} />
      <ActionRow actions={actions} />
    </MediaPreviewWrapper>
  );
}

const styles = StyleSheet.create({
  content: { justifyContent: 'center', gap: 16 },
  photo: { height: '50%' },
  strip: { height: 80, flexGrow: 0 },
  thumbnails: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', gap: 4 },
  thumbnail: { width: 60, height: 60, borderRadius: 8, overflow: 'hidden' },
  selected: { borderWidth: 2, borderColor: '#007AFF' },
  filling: { width: '100%', height: '100%' },
});
