import { en } from '@orl/app/texts/en';

export type TextKey = keyof typeof en;

/** The shell speaks one language. */
export const locale = 'en';

/** The text of a key, with the given values in their places. */
export const t = (key: TextKey, values: Record<string, string | number> = {}) =>
  en[key].replace(/\{\{(\w+)\}\}/g, (_, name) => String(values[name] ?? ''));
