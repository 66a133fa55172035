/** Full years from a day to today, never below 0. */
export function yearsSince(date: string, today = new Date()) {
  const start = new Date(date);
  const isBeforeAnniversary =
    today.getMonth() < start.getMonth() ||
    (today.getMonth() === start.getMonth() && today.getDate() < start.getDate());
  return Math.max(0, today.getFullYear() - start.getFullYear() - Number(isBeforeAnniversary));
}
