import {
  ActionLabel,
  Category,
  Event,
  SegmentActions,
} from '@vd/domain/analytics/insightsVocabulary';
import { useSegment } from '@vd/domain/analytics/useSegment';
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
