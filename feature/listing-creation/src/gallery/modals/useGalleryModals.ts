import { useState } from 'react';
import { MediaSection } from '../../data/media/codes';
import { afterModal } from './delays';

type GalleryModal = 'upload' | 'embed' | 'library' | 'guide';

/** The modal over the gallery, and the section that the agent adds media to. */
export function useGalleryModals() {
  const [modal, open] = useState<GalleryModal>();
  const [section, setSection] = useState<MediaSection>(MediaSection.Video);
  const close = () => open(undefined);
  return {
    modal,
    section,
    open,
    close,
    /** Closes the modal, and goes on once it is gone. */
    leaveFor(next: GalleryModal | (() => unknown)) {
      close();
      afterModal(typeof next === 'function' ? next : () => open(next));
    },
    addTo(chosen: MediaSection) {
      setSection(chosen);
      open('upload');
    },
  };
}
