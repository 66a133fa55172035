import { useAtomValue, useSetAtom } from 'jotai';
import { updateProjectFloorplansAtom } from '../sections/mediaHandlers';
import { galleryUIAtom } from '../state/galleryUIAtom';
import { pickMediaAtom } from '../uploads/pickMediaAtom';
import { startUploadBatchAtom } from '../uploads/uploadActions';
import { EmbedMediaModal } from './EmbedMediaModal';
import { MediaGuideModal } from './MediaGuideModal';
import { ProjectFloorplansModal } from './ProjectFloorplansModal';
import { UploadMediaModal } from './UploadMediaModal';
import type { useGalleryModals } from './useGalleryModals';
import { useUploadMediaModalCTAs } from './useUploadMediaModalCTAs';

/** Whichever modal the agent has opened. */
export function GalleryModals({ modals }: { modals: ReturnType<typeof useGalleryModals> }) {
  const { modal, section, close, leaveFor } = modals;
  const { propertyFloorplans, pickedProjectFloorplans } = useAtomValue(galleryUIAtom);
  const pickMedia = useSetAtom(pickMediaAtom);
  const startUploadBatch = useSetAtom(startUploadBatchAtom);
  const updateProjectFloorplans = useSetAtom(updateProjectFloorplansAtom);
  const uploadMediaModalCTAs = useUploadMediaModalCTAs(section, {
    pick: () => leaveFor(() => pickMedia(section)),
    embed: () => leaveFor('embed'),
    openLibrary: () => leaveFor('library'),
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
        onClose={() => leaveFor('upload')}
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
