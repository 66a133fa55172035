import dayjs from 'dayjs';

/** The day that a text begins with, as 31-12-2030, in the calendar of the device. */
export function dayOf(text = '') {
  const [, day, month, year] = /^(\d{2})-(\d{2})-(\d{4})/.exec(text) ?? [];
  return year ? new Date(Number(year), Number(month) - 1, Number(day)) : undefined;
}

const datePart = (text?: string) => {
  const day = dayOf(text);
  return day ? dayjs(day).locale('en').format('MMM D, YYYY') : '';
};

function timePart(text = '') {
  const [, hour, minute] = /\b(\d{2}):(\d{2}):\d{2}\b/.exec(text) ?? [];
  if (!hour) return '';
  return `${Number(hour) % 12 || 12}:${minute} ${Number(hour) < 12 ? 'AM' : 'PM'}`;
}

const momentOf = (date?: string, time?: string) =>
  [datePart(date), timePart(time)].filter((part, i) => i === 0 || part).join(', ');

/** When an event takes place. Its times are those of Singapore, wherever the agent is. */
export function formatEventTime(
  startDate?: string,
  startTime?: string,
  endDate?: string,
  endTime?: string,
  isEndIncluded = true,
) {
  const end = isEndIncluded && endDate && endTime ? ` - ${momentOf(endDate, endTime)}` : '';
  return `${momentOf(startDate, startTime)}${end} (SGT)`;
}
