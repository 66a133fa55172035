import type { Measure } from '@vd/domain/reference-data/ListingDocument';

/** The whole part of a number as a text. */
export const removeFloatingNumbers = (value: unknown) =>
  value ? (String(value).split('.')[0] ?? '') : '';

/** A size in whole units, without separators. */
export function formatFloorArea(area?: Measure | null): Measure {
  const value = area?.value;
  return value ? { ...area, value: removeFloatingNumbers(value).replaceAll(',', '') } : { ...area };
}
