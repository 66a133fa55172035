export { getDayNames, getDayNamesShort, getMonthNames } from '@core/i18n';
export * from './dateRangePicker';
export {
  getSevenDaysFromNow,
  isoDateStringToHumanReadableDate,
  toHumanReadableDate,
} from './dateWithTime';
export { formatISODateForCurrentLocale } from './formatISODateForCurrentLocale';
export { getSecondsUntilEndOfDate } from './getSecondsUntilEndOfDate';
export {
  dashedDateFormat,
  formatDateToDayMonth,
  formatSimpleDayMonth,
  timestampDateFormat,
} from './shortDates';
