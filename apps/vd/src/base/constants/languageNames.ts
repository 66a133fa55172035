import type { SupportedLocale } from './markets';

/** What each language calls itself. */
export const languageNames: Record<SupportedLocale, string> = { en: 'English', th: 'ไทย' };
