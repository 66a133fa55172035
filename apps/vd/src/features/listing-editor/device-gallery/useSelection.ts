import { useCallback, useRef, useState } from 'react';
import type { DeviceMediaAsset, MediaSelection } from './fetching/DeviceMediaAsset';

const nothing: MediaSelection = new Map();

/** Several media at once, as many as there is room for. */
export function useSelection(room: number, onLimitReached: () => void) {
  const [isMultiselectMode, setIsMultiselectMode] = useState(false);
  const [selection, setSelection] = useState(nothing);
  // With it `toggle` stays the same while the agent chooses, so that a touch redraws one picture.
  const latest = useRef(selection);
  const choose = useCallback((chosen: MediaSelection) => {
    latest.current = chosen;
    setSelection(chosen);
  }, []);

  const begin = useCallback(() => setIsMultiselectMode(true), []);
  const leave = useCallback(() => {
    setIsMultiselectMode(false);
    choose(nothing);
  }, [choose]);

  /** Chooses a medium, or lets go of it. */
  const toggle = useCallback(
    (asset: DeviceMediaAsset) => {
      const chosen = new Map(latest.current);
      if (!chosen.delete(asset.id)) {
        if (chosen.size >= room) return onLimitReached();
        chosen.set(asset.id, asset);
      }
      choose(chosen);
      setIsMultiselectMode(true);
    },
    [choose, room, onLimitReached],
  );

  return { isMultiselectMode, selection, begin, leave, toggle };
}

export type Choice = ReturnType<typeof useSelection>;
