export type YearsMode = 'decade' | 'fluid';

/**
 * The years to choose from: counted from the start of this decade, or spread evenly around this
 * year. One that may be picked is never missing at the front.
 */
export function yearsOf(mode: YearsMode, count: number, earliest = Number.POSITIVE_INFINITY) {
  const thisYear = new Date().getFullYear();
  const first = mode === 'fluid' ? thisYear - Math.floor(count / 2) : thisYear - (thisYear % 10);
  const start = Math.min(first, earliest);
  return Array.from({ length: first + count - start }, (_, index) => start + index);
}
