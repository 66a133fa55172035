import type { Countries } from '../../base/Countries';

/** The choice that follows the townships of a city: one that the agent types. */
export const TOWNSHIP_VALUE_OTHER = {
  id: 'other',
  name: 'Other',
  label: 'Other',
  value: 'other',
} as const;

/** How many degrees of latitude and longitude the map shows around a listing. */
export const zoom = 0.009;

/** Where the map of a listing without a place begins. */
export const defaultLocation: Readonly<Record<Countries, { lat: number; long: number }>> = {
  sg: { lat: 1.27, long: 103.85 },
  my: { lat: 4, long: 102 },
  th: { lat: 15.87, long: 100.99 },
};

export const mapZoomLevel = { MIN: 6, MAX: 22 } as const;
