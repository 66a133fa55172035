import { useAtom, useAtomValue } from 'jotai';
import {
  galleryModuleValidationAtom,
  showSuspendedImagesModalAtom,
} from '../../../draft/media/galleryValidation';
import { SuspendedAlertModal } from '../../../kit/SuspendedAlertModal';

/** Warns on the way to the next step that buyers will not see all photos. */
export function SuspendedImagesAlertModal({ onProceed }: { onProceed: () => void }) {
  const [isVisible, setVisible] = useAtom(showSuspendedImagesModalAtom);
  const { suspendedImages } = useAtomValue(galleryModuleValidationAtom);
  return (
    <SuspendedAlertModal
      id="suspended-images"
      isVisible={isVisible}
      photos={suspendedImages}
      onClose={() => setVisible(false)}
      onProceed={onProceed}
    />
  );
}
