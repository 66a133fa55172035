import { useTranslate } from '@core/i18n';
import type { ListingImage } from '@core/local-database';
import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import {
  AiSparklesOutline,
  ChainLinkOutline,
  CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
  CircleOutline,
  ImagesOutline,
  LibraryOutline,
} from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AiVideoCtaLocationEnum, MediaSection } from '../../../data/media/codes';
import { galleryUIAtom } from '../../../draft/media/galleryUIAtom';
import type { MediaId } from '../../../draft/media/mediaUseCases';
import {
  BoldParsedText,
  Image,
  listingCreationImages,
  TesselCompactModal,
  TesselCustomModal,
} from '../../../kit';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import { useAiVideo } from '../ai-video/useAiVideo';
import { updateProjectFloorplansAtom } from '../sections/mediaHandlers';
import { pickMediaAtom } from '../uploads/pickMediaAtom';
import { isSectionDisabledAtom, roomAtom } from '../uploads/roomAtom';
import { startUploadBatchAtom } from '../uploads/uploadActions';
import { afterModal } from './afterModal';
import { EmbedMediaModal } from './EmbedMediaModal';
import { type UploadMediaCta, UploadMediaModal } from './UploadMediaModal';
import type { useGalleryModals } from './useGalleryModals';

/** Whichever modal the agent has opened. */
export function GalleryModals({ modals }: { modals: ReturnType<typeof useGalleryModals> }) {
  const { modal, section, open, close } = modals;
  const { propertyFloorplans, pickedProjectFloorplans } = useAtomValue(galleryUIAtom);
  const pickMedia = useSetAtom(pickMediaAtom);
  const startUploadBatch = useSetAtom(startUploadBatchAtom);
  const updateProjectFloorplans = useSetAtom(updateProjectFloorplansAtom);
  const uploadMediaModalCTAs = useUploadMediaModalCTAs(section, {
    pick: () => {
      close();
      pickMedia(section);
    },
    embed: () => {
      close();
      afterModal(() => open('embed'));
    },
    openLibrary: () => open('library'),
    close,
  });
  return (
    <>
      <UploadMediaModal
        id="upload-media"
        shouldShow={modal === 'upload'}
        callToActions={uploadMediaModalCTAs}
        onClose={close}
      />
      <EmbedMediaModal
        isVisible={modal === 'embed'}
        onClose={() => open('upload')}
        onAdd={(embeddedHtml) => {
          close();
          startUploadBatch(section, [{ embeddedHtml }]);
        }}
      />
      {modal === 'library' && (
        <ProjectFloorplansModal
          floorplans={propertyFloorplans}
          picked={pickedProjectFloorplans}
          onConfirm={updateProjectFloorplans}
          onClose={close}
        />
      )}
      <MediaGuideModal isVisible={modal === 'guide'} onClose={close} />
    </>
  );
}

interface Openers {
  /** Opens the media of the phone. */
  pick: () => void;
  /** Asks for a link or an embed code. */
  embed: () => void;
  openLibrary: () => void;
  close: () => void;
}

/** The ways to add media to a section. */
function useUploadMediaModalCTAs(
  section: MediaSection,
  { pick, embed, openLibrary, close }: Openers,
): UploadMediaCta[] {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const isSectionDisabled = useAtomValue(isSectionDisabledAtom)(section);
  const isFull = useAtomValue(roomAtom)(section) <= 0;
  const floorplans = useAtomValue(galleryUIAtom).propertyFloorplans.length;
  const { isOffered, hasAiVideoGenerationIntent, generate } = useAiVideo();

  const device = {
    text: t('upload_media_modal_cta_upload_from_device'),
    icon: ImagesOutline,
    onClick: pick,
    // The library below stays open to floor plans when the section itself is full.
    isDisabled: isSectionDisabled || isFull,
  };
  if (section === MediaSection.FloorPlan) {
    const availability = floorplans > 0 ? 'available' : 'unavailable';
    const library = {
      text: t('upload_media_modal_cta_floorplans_library'),
      icon: LibraryOutline,
      onClick: openLibrary,
      isDisabled: floorplans === 0,
      helperText: t(`upload_media_modal_cta_floorplans_library_${availability}`, { floorplans }),
    };
    return [device, library];
  }

  const link = {
    text: t('upload_media_modal_cta_attach_url_or_code'),
    icon: ChainLinkOutline,
    onClick: embed,
    isDisabled: isSectionDisabled,
  };
  if (section !== MediaSection.Video || !isOffered || hasAiVideoGenerationIntent) {
    return [device, link];
  }
  const aiVideo = {
    text: t('upload_media_modal_cta_ai_video'),
    icon: AiSparklesOutline,
    onClick: () => {
      close();
      generate(AiVideoCtaLocationEnum.AddVideos);
    },
  };
  return [device, link, aiVideo];
}

interface ProjectFloorplansModalProps {
  floorplans: readonly ListingImage[];
  /** Those that the listing shows now. */
  picked: readonly ListingImage[];
  onConfirm: (ids: MediaId[]) => void;
  onClose: () => void;
}

/** The floor plans of the project, from which the agent takes some into the listing. */
function ProjectFloorplansModal({
  floorplans,
  picked,
  onConfirm,
  onClose,
}: ProjectFloorplansModalProps) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const [ids, setIds] = useState(picked.map(({ id }) => id));
  const toggle = (id: MediaId) =>
    setIds(ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]);
  return (
    <TesselCustomModal visible onRequestClose={onClose} dataAutomationId="project-floorplans">
      <TesselCustomModal.Header title={t('project_floorplans_heading')} onClose={onClose} />
      <TesselCustomModal.Body>
        <ScrollView
          contentContainerStyle={[styles.grid, { gap: spacing('x3'), padding: spacing('x4') }]}
        >
          {floorplans.map(({ id, caption, V350 }) => {
            const isPicked = ids.includes(id);
            return (
              <Surface.Pressable
                key={id}
                accessibilityRole="checkbox"
                accessibilityState={{ checked: isPicked }}
                aria-label={caption ?? undefined}
                testID={`test-project-floorplan-${id}`}
                borderRadius="medium"
                borderWidth={isPicked ? 2 : 1}
                borderColor={isPicked ? 'border/active/tertiary' : 'border/active/secondary'}
                onPress={() => toggle(id)}
                style={[styles.tile, { gap: spacing('x2'), padding: spacing('x2') }]}
              >
                <Image source={V350} contentFit="contain" style={styles.picture} />
                <View style={[styles.caption, { gap: spacing('x1') }]}>
                  <Icon
                    icon={
                      isPicked ? CheckRadioCircleCheckboxCheckCheckmarkConfirmFill : CircleOutline
                    }
                    color={isPicked ? 'icon/success/primary' : 'icon/active/primary'}
                    width={20}
                    height={20}
                  />
                  <Text typography="body/xs" numberOfLines={1} style={styles.text}>
                    {caption}
                  </Text>
                </View>
              </Surface.Pressable>
            );
          })}
        </ScrollView>
      </TesselCustomModal.Body>
      <TesselCustomModal.Footer>
        <Button
          testID="test-project-floorplans-confirm"
          onPress={() => {
            onClose();
            onConfirm(ids);
          }}
        >
          <Button.Text>{t('project_floorplans_save')}</Button.Text>
        </Button>
      </TesselCustomModal.Footer>
    </TesselCustomModal>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { flexBasis: '45%', flexGrow: 1 },
  picture: { width: '100%', height: 140 },
  caption: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});

const tips = ['light', 'level', 'tidy', 'clean'];

/** Tells the agent how to take photos that sell, and that are not suspended. */
function MediaGuideModal({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  return (
    <TesselCompactModal
      isVisible={isVisible}
      headline={t('media_guide_heading')}
      onClose={onClose}
      dataAutomationId="media-guide"
    >
      <TesselCompactModal.Body style={{ gap: spacing('x3') }}>
        <Image
          source={listingCreationImages.photoGuideLCV3}
          contentFit="contain"
          style={mediaGuideModalStyles.picture}
        />
        {tips.map((tip) => (
          <BoldParsedText key={tip} typography="body/s" dataAutomationId={`media-guide-${tip}`}>
            {t(`media_guide_${tip}`)}
          </BoldParsedText>
        ))}
      </TesselCompactModal.Body>
      <TesselCompactModal.Footer primaryLabel={t('media_guide_close')} onPressPrimary={onClose} />
    </TesselCompactModal>
  );
}

const mediaGuideModalStyles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 328 / 152 },
});
