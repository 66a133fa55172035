import { useSegmentClient } from '@platform/analytics';
import { useCallback } from 'react';

export interface ScreenEvent {
  /** What the agent did. */
  label?: string;
  category?: string | null;
  [property: string]: unknown;
}

const metadata = new Set([
  'accountType',
  'agentId',
  'language',
  'listing_status',
  'listing_id',
  'packageType',
  'pageType',
  'platform',
  'region',
  'umstId',
]);

/** Reports what the agent does on the screens of the shared features. Nobody waits for it. */
export function useScreenEventTracker() {
  const client = useSegmentClient();
  return useCallback(
    (name: string, event: ScreenEvent) => {
      client?.track(name, eventProperties(event)).catch(() => {});
    },
    [client],
  );
}

function eventProperties({ label, category, ...properties }: ScreenEvent) {
  const given = Object.entries(properties).filter(([, value]) => value != null);
  const eventData = given.filter(([key]) => !metadata.has(key));
  const metaData = given.filter(([key]) => metadata.has(key));
  return {
    action: label,
    ...(category && { category }),
    ...(eventData.length > 0 && { eventData: Object.fromEntries(eventData) }),
    ...(metaData.length > 0 && { metaData: Object.fromEntries(metaData) }),
  };
}
