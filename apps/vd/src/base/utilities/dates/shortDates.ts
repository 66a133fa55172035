import dayjs, { type ConfigType } from 'dayjs';

// These keep the Gregorian year in every language.

export const dashedDateFormat = (date: ConfigType) => dayjs(date).format('DD-MM-YYYY');

export const formatDateToDayMonth = (date: ConfigType) => dayjs(date).format('DD MMM');

export const timestampDateFormat = (milliseconds?: number | null) =>
  milliseconds ? dayjs(milliseconds).format('DD MMM YYYY') : null;

export const formatSimpleDayMonth = (date: ConfigType) =>
  date ? dayjs(date).format('D MMM') : null;
