import { formatISODateForCurrentLocale } from '@vd/shell/utilities/dates';

/** As reports want it. */
export const formatDateTo = (milliseconds: number | undefined, locale: string) =>
  milliseconds ? formatISODateForCurrentLocale(milliseconds, 'YYYY-MM-DD', locale) : null;
