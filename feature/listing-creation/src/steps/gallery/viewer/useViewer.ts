import { useState } from 'react';
import type { MediaId } from '../../../draft/media/mediaUseCases';

/**
 * Which medium is open at full size. It stays open when it moves; when it is gone, the one that took
 * its place shows.
 */
export function useViewer(media: readonly { id: MediaId }[]) {
  const [opened, setOpened] = useState<{ id?: MediaId; index: number }>();
  // The next medium that is added does not open by itself.
  if (opened && media.length === 0) setOpened(undefined);
  const found = media.findIndex(({ id }) => id === opened?.id);
  const index = found >= 0 ? found : Math.min(opened?.index ?? 0, media.length - 1);
  return {
    index,
    isOpen: opened !== undefined && media.length > 0,
    select: (next: number) => setOpened({ id: media[next]?.id, index: next }),
    close: () => setOpened(undefined),
  };
}
