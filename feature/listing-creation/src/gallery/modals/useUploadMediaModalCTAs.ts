import { useTranslate } from '@core/i18n';
import { AiSparklesOutline, ChainLinkOutline, ImagesOutline, LibraryOutline } from '@tessel/icons';
import { useAtomValue } from 'jotai';
import { AiVideoCtaLocationEnum, MediaSection } from '../../data/media/codes';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { useAiVideo } from '../ai-video/useAiVideo';
import { galleryUIAtom } from '../state/galleryUIAtom';
import { isSectionDisabledAtom } from '../uploads/roomAtom';
import type { UploadMediaCta } from './UploadMediaModal';

interface Openers {
  /** Opens the media of the phone. */
  pick: () => void;
  /** Asks for a link or an embed code. */
  embed: () => void;
  openLibrary: () => void;
  close: () => void;
}

/** The ways to add media to a section. */
export function useUploadMediaModalCTAs(
  section: MediaSection,
  { pick, embed, openLibrary, close }: Openers,
): UploadMediaCta[] {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const isSectionDisabled = useAtomValue(isSectionDisabledAtom)(section);
  const floorplans = useAtomValue(galleryUIAtom).propertyFloorplans.length;
  const { isOffered, hasAiVideoGenerationIntent, generate } = useAiVideo();

  const device = {
    text: t('upload_media_modal_cta_upload_from_device'),
    icon: ImagesOutline,
    onClick: pick,
    isDisabled: isSectionDisabled,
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
