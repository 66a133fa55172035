const day = 24 * 60 * 60_000;
const EXPIRING_SOON_THRESHOLD_DAYS = 10;

/** Whole days; below 0 once more than one has passed. Not a number for what is no date. */
export const getDaysUntilVLExpiry = (date: string | undefined) =>
  Math.trunc((Date.parse(date ?? '') - Date.now()) / day);

export const isVLExpiringSoon = (date: string | undefined) =>
  getDaysUntilVLExpiry(date) <= EXPIRING_SOON_THRESHOLD_DAYS;
