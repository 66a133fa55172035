const patterns: Partial<Record<string, RegExp>> = {
  en: /<en>(.*?)<\/en>/s,
  th: /<th>(.*?)<\/th>/s,
};

/** The part of a text in one language, where it marks one: "<en>Somchai</en><th>สมชาย</th>". */
export const parseMultilanguageString = (text: string | undefined, locale: string) =>
  (text && patterns[locale]?.exec(text)?.[1]) ?? text;
