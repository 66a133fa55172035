import type { AnalyticsPlugin } from '@platform/analytics';

/** Adds properties to every later event; those of the event itself stand. */
export const EventPropertiesPlugin =
  (added: Record<string, unknown>): AnalyticsPlugin =>
  (event) => ({
    ...event,
    properties: { ...added, ...('properties' in event && (event.properties as object)) },
  });
