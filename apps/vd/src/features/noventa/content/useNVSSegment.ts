import type { ValueOf } from '@vd/base/constants/ValueOf';
import { useSegment } from '@vd/domain/analytics/useSegment';
import { useCallback } from 'react';

export const NvsSegmentActions = {
  ToOpenNoventaScreenInDeskora: 'To open noventa page in deskora',
  HeadToSubscribedModules: 'Head to subscribed modules',
  HeadToPickYourOwnModules: 'Head to pick your own modules',
  LearnMoreAboutModules: 'Learn more about modules',
  HeadToPackageSelection: 'Head to package selection',
  ReadAnFaq: 'Read an FAQ',
} as const;
type NvsSegmentAction = ValueOf<typeof NvsSegmentActions>;

export function useNVSSegment() {
  const { sendEvent } = useSegment();
  return useCallback(
    (action: NvsSegmentAction, properties: Record<string, unknown> = {}) => {
      sendEvent('Noventa', action, properties);
    },
    [sendEvent],
  );
}
