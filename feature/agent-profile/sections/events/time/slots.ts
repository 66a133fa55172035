const hour = 60 * 60_000;
const twoDigits = (number: number) => String(number).padStart(2, '0');

/** The day in the calendar of the device. */
export const formatDateToDDMMYYYY = (date: Date) =>
  [twoDigits(date.getDate()), twoDigits(date.getMonth() + 1), date.getFullYear()].join('-');

/** The time of the UTC clock. */
export const formatDateToHHMMSS = (date: Date) => date.toISOString().slice(11, 19);

/** Its UTC clock shows the time of Singapore. */
export const singaporeNow = () => new Date(Date.now() + 8 * hour);

/** The day that it is in Singapore, in the calendar of the device. */
export function singaporeToday() {
  const now = singaporeNow();
  return new Date(now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDate());
}

const slots = Array.from({ length: 48 }, (_, i) => formatDateToHHMMSS(new Date((i * hour) / 2)));

export interface EventTime {
  startDate?: string;
  startTime?: string;
  endDate?: string;
  endTime?: string;
}

/** When an event may begin: today only later than now. */
export function startSlotsOf({ startDate }: EventTime) {
  const today = formatDateToDDMMYYYY(singaporeToday());
  if ((startDate ?? today) !== today) return slots;
  const now = formatDateToHHMMSS(singaporeNow());
  return slots.filter((slot) => slot > now);
}

/** When it may end; never before there is a last day. */
export function endSlotsOf({ startDate, startTime = '', endDate }: EventTime) {
  if (!endDate) return [];
  return endDate === startDate ? slots.filter((slot) => slot > startTime) : slots;
}

/** As 09:30 PM (SGT). */
export function slotLabel(slot = '') {
  if (slot === '') return '';
  const [hours, minutes] = slot.split(':');
  const isMorning = Number(hours) < 12;
  return `${twoDigits(Number(hours) % 12 || 12)}:${minutes} ${isMorning ? 'AM' : 'PM'} (SGT)`;
}
