export { formatISODateForCurrentLocale } from '@core/i18n';
export * from './days';
export { getRelativeTimeFromNow } from './getRelativeTimeFromNow';
