import type { SupportedLanguage } from './SupportedLanguages';

export interface Texts {
  [key: string]: string | Texts;
}

export type Translations = Record<SupportedLanguage, Texts>;

/** The texts that a feature brings, when it is opened; those bound to this token come at start. */
export abstract class TranslationRegistry {
  abstract namespace(): string;
  abstract resource(): Translations;
}
