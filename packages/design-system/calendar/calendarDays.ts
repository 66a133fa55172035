/** A calendar day as a number, so that days compare whatever their time. Here as the device sees it. */
export const localDay = (date: Date) =>
  Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());

export const utcDay = (date: Date) =>
  Date.UTC(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate());

/** Of the month that lies so many months after a date's own. */
export const startOfMonth = (date: Date, monthsLater = 0) =>
  new Date(date.getFullYear(), date.getMonth() + monthsLater, 1);

/** The same in every language, as on the portals. */
export const monthNames = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');
export const monthName = (date: Date) => monthNames[date.getMonth()] ?? '';
