import {
  type DatePickerCode,
  DatePickerCodes,
} from '@core/services/agent-insights/performanceCodes';
import dayjs from 'dayjs';
import { lpiRequestFormatType } from './performanceCodes';

/** As 2030-12-31, or nothing. */
export interface DateRange {
  startDate?: string;
  endDate?: string;
}

const { Custom, Selected } = DatePickerCodes;
const format = (date?: string) => dayjs(date).format(lpiRequestFormatType);

/** The first day of a period, or its last one. */
export function getDateFromCode(
  code: DatePickerCode,
  isStart = true,
  { startDate, endDate }: DateRange = {},
) {
  if (code === Selected) return format(isStart ? startDate : endDate);
  if (code === Custom || !isStart) return format();
  return dayjs().subtract(Number(code), 'day').format(lpiRequestFormatType);
}

export function getNumberOfDays(code: DatePickerCode | '', { startDate, endDate }: DateRange) {
  if (code !== Custom && code !== Selected) return Number(code);
  return startDate && endDate ? dayjs(endDate).diff(startDate, 'day') : 0;
}

/** Every day of a range, both ends included. */
export function generateDateRange({ startDate, endDate }: DateRange) {
  if (!startDate || !endDate) return [];
  const count = Math.max(0, dayjs(endDate).diff(startDate, 'day') + 1);
  return Array.from({ length: count }, (_, index) =>
    dayjs(startDate).add(index, 'day').format(lpiRequestFormatType),
  );
}

const units = {
  en: { now: 'just now', minutes: 'm', hours: 'h', days: 'd', gap: '', ago: ' ago' },
  th: {
    now: 'เมื่อสักครู่',
    minutes: 'นาที',
    hours: 'ชั่วโมง',
    days: 'วัน',
    gap: ' ',
    ago: 'ที่แล้ว',
  },
};

/** As "2h 15m ago". */
export function getRelativeTimeFromNow(timestamp: string, locale: string) {
  const { now, gap, ago, ...names } = units[locale === 'th' ? 'th' : 'en'];
  const minutes = dayjs().diff(timestamp, 'minute');
  const hours = Math.floor(minutes / 60);
  const write = (count: number, unit: keyof typeof names) => `${count}${gap}${names[unit]}`;
  if (minutes < 1) return now;
  if (hours < 1) return write(minutes, 'minutes') + ago;
  if (hours >= 24) return write(Math.floor(hours / 24), 'days') + ago;
  const rest = minutes % 60;
  return [write(hours, 'hours'), ...(rest ? [write(rest, 'minutes')] : [])].join(' ') + ago;
}
