export { LocaleProvider } from './LocaleProvider';
export { localeContext } from './localeContext';
export { getPreferences, providePreferences } from './preferences';
export { useLocalize } from './useLocalize';
