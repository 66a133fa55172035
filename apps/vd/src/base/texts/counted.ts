import type { Texts } from './Texts';

type Forms = string | readonly [one: string, many: string];

/** Texts that depend on a count: one form for one, one for more. Thai needs a single form. */
export const counted = (texts: Readonly<Record<string, Forms>>): Texts =>
  Object.fromEntries(
    Object.entries(texts).flatMap(([key, forms]) => {
      const [one, many] = typeof forms === 'string' ? [forms, forms] : forms;
      return [
        [`${key}_singular`, one],
        [`${key}_plural`, many],
      ];
    }),
  );
