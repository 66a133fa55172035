import { useAtomValue, useSetAtom } from 'jotai';
import { updateProjectFloorplansAtom } from '../sections/mediaHandlers';
import { galleryUIAtom } from '../state/galleryUIAtom';
import { pickMediaAtom } from '../uploads/pickMediaAtom';
import { startUploadBatchAtom } from '../uploads/uploadActions';
import { afterModal } from './afterModal';
import { EmbedMediaModal } from './EmbedMediaModal';
import { MediaGuideModal } from './MediaGuideModal';
import { ProjectFloorplansModal } from './ProjectFloorplansModal';
import { UploadMediaModal } from './UploadMediaModal';
import type { useGalleryModals } from './useGalleryModals';
import { useUploadMediaModalCTAs } from './useUploadMediaModalCTAs';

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
