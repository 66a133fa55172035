import dayjs from 'dayjs';
import english from 'dayjs/locale/en';
import thai from 'dayjs/locale/th';

/** Weeks start on Sunday; the first of a year holds the seventh of January. */
const weeks = { weekStart: 0, yearStart: 7 };
const locales = { en: { ...english, ...weeks }, th: { ...thai, ...weeks } };

/** Makes the date library write all dates in this language. */
export const writeDatesIn = (locale: keyof typeof locales) => {
  dayjs.locale(locales[locale]);
};
