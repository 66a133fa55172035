export const SupportedLanguages = ['en-MY', 'en-SG', 'en-TH', 'th-TH'] as const;
export type SupportedLanguage = (typeof SupportedLanguages)[number];
