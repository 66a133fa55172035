import { useAtomValue } from 'jotai';
import { AiVideoCtaLocationEnum, MediaSection } from '../../data/media/codes';
import { AiVideoCard } from '../ai-video/AiVideoCard';
import { useAiVideo } from '../ai-video/useAiVideo';
import type { MediaGridProps } from '../media/MediaGrid';
import { galleryUIAtom } from '../state/galleryUIAtom';
import { ProjectFloorplans } from './ProjectFloorplans';
import { ProjectPhotos } from './ProjectPhotos';
import { UploadedMedia } from './UploadedMedia';

interface Props extends Pick<MediaGridProps, 'onOpenMenu' | 'scrollRef'> {
  onAdd: (section: MediaSection) => void;
  onOpenLibrary: () => void;
}

/** All media of the listing, section by section. */
export function GallerySections({ onOpenMenu, scrollRef, onAdd, onOpenLibrary }: Props) {
  const { pickedProjectFloorplans } = useAtomValue(galleryUIAtom);
  const aiVideo = useAiVideo();
  const { Photo, FloorPlan, Video, VirtualTour } = MediaSection;
  const propsOf = (section: MediaSection) => ({
    section,
    onOpenMenu,
    onAdd: () => onAdd(section),
  });
  return (
    <>
      <UploadedMedia {...propsOf(Photo)} scrollRef={scrollRef} />
      <ProjectPhotos onOpenMenu={onOpenMenu} />
      <UploadedMedia {...propsOf(FloorPlan)}>
        {pickedProjectFloorplans.length > 0 && (
          <ProjectFloorplans onOpenMenu={onOpenMenu} onUpdate={onOpenLibrary} />
        )}
      </UploadedMedia>
      <UploadedMedia {...propsOf(Video)}>
        {aiVideo.isOffered && (
          <AiVideoCard
            onGenerate={
              aiVideo.isUnderWay ? undefined : () => aiVideo.generate(AiVideoCtaLocationEnum.Videos)
            }
          />
        )}
      </UploadedMedia>
      <UploadedMedia {...propsOf(VirtualTour)} />
    </>
  );
}
