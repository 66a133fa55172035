import { useState } from 'react';
import { MediaSection } from '../../../data/media/codes';

type GalleryModal = 'upload' | 'embed' | 'library' | 'guide';

/** The modal over the gallery, and the section that the agent adds media to. */
export function useGalleryModals() {
  const [modal, open] = useState<GalleryModal>();
  const [section, setSection] = useState<MediaSection>(MediaSection.Video);
  return {
    modal,
    section,
    open,
    close: () => open(undefined),
    addTo(chosen: MediaSection) {
      setSection(chosen);
      open('upload');
    },
  };
}
