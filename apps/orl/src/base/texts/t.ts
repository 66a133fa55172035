import { common } from './common';

type CommonTexts = typeof common;

/** All that the shell says, by key. Each feature adds its own texts, here and by `installTexts`. */
export interface Texts extends CommonTexts {}
export type TextKey = keyof Texts;

/** The shell speaks one language. */
export const locale = 'en';

let texts: Partial<Record<string, string>> = common;

/** To be called before anything is drawn. */
export function installTexts(ofFeatures: (Record<string, string> | undefined)[]) {
  texts = Object.assign({}, common, ...ofFeatures);
}

/** The text of a key, with the given values in their places. */
export const t = (key: TextKey, values: Record<string, string | number> = {}) =>
  (texts[key] ?? '').replace(/\{\{(\w+)\}\}/g, (_, name) => String(values[name] ?? ''));
