import { ActionLabel, Category, Event, SegmentActions } from '@vd/shell/analytics/mappers';
import { useSegment } from '@vd/shell/hooks';
import { useCallback } from 'react';

type Action = Extract<keyof typeof SegmentActions, `Canvasser${string}`>;

/** Counts what an agent does with the tool. */
export function useCanvasserEvent() {
  const { sendEvent } = useSegment();
  return useCallback(
    (action: Action) => {
      sendEvent(
        Category.Canvasser,
        Event.Canvasser,
        { action: SegmentActions[action] },
        ActionLabel[action],
      );
    },
    [sendEvent],
  );
}
