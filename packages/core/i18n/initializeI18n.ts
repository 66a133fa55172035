import type { Translations } from './TranslationRegistry';

interface Run {
  language: string;
  newTexts: [namespace: string, resources: Translations][];
}

/** What the texts are made of when the first of them is needed: most starts need none. */
export const run: { current?: Run } = {};

export async function initializeI18n(language: string) {
  run.current = { language, newTexts: [] };
}

/** Adds the texts of a feature. A language that has texts in the namespace keeps them. */
export async function registerNamespace(namespace: string, resources: Translations) {
  run.current?.newTexts.push([namespace, resources]);
}
