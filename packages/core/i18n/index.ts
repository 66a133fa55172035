export { CurrentLocaleRecord } from './CurrentLocaleRecord';
export { getDayNames, getDayNamesShort, getMonthNames } from './calendarNames';
export {
  formatISODateForCurrentLocale,
  toRFC3339,
  transformCompactNumber,
  withDecimalPoint,
} from './format';
export { getI18nInstance, t } from './i18n';
export { initializeI18n, registerNamespace } from './initializeI18n';
export { type Texts, TranslationRegistry, type Translations } from './TranslationRegistry';
export { transformLeaseTermTitle } from './transformLeaseTermTitle';
export { translationOf } from './translationOf';
export { useFeatureTexts } from './useFeatureTexts';
export { useTranslate } from './useTranslate';
