import { useCallback, useState } from 'react';
import type { DeviceMediaAsset, MediaSelection } from './fetching/DeviceMediaAsset';

const nothing: MediaSelection = new Map();

/** Several media at once, as many as there is room for. */
export function useSelection(room: number, onLimitReached: () => void) {
  const [isMultiselectMode, setIsMultiselectMode] = useState(false);
  const [selection, setSelection] = useState(nothing);

  const begin = useCallback(() => setIsMultiselectMode(true), []);
  const leave = useCallback(() => {
    setIsMultiselectMode(false);
    setSelection(nothing);
  }, []);

  /** Chooses a medium, or lets go of it. */
  const toggle = useCallback(
    (asset: DeviceMediaAsset) => {
      if (!selection.has(asset.id) && selection.size >= room) return onLimitReached();
      const chosen = new Map(selection);
      if (!chosen.delete(asset.id)) chosen.set(asset.id, asset);
      setSelection(chosen);
      setIsMultiselectMode(true);
    },
    [selection, room, onLimitReached],
  );

  return { isMultiselectMode, selection, begin, leave, toggle };
}

export type Choice = ReturnType<typeof useSelection>;
