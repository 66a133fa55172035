export { CurrentLocaleRecord } from './CurrentLocaleRecord';
export { getI18nInstance, initializeI18n, registerNamespace, t } from './i18n';
export { type Texts, TranslationRegistry, type Translations } from './TranslationRegistry';
export { toRFC3339 } from './toRFC3339';
export { transformCompactNumber } from './transformCompactNumber';
export { transformLeaseTermTitle } from './transformLeaseTermTitle';
export { translationOf } from './translationOf';
export { useTranslate } from './useTranslate';
