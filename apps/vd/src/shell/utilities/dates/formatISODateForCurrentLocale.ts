import { Config } from '@core/env';
import dayjs, { type ConfigType } from 'dayjs';

/** Thai readers in Thailand count years from 543 BC. */
const countsBuddhistYears = (locale: string) => locale === 'th' && Config.COUNTRY === 'th';

export const formatISODateForCurrentLocale = (
  date: ConfigType,
  format = 'DD-MM-YYYY',
  locale: string = Config.LOCALE,
) => {
  const day = dayjs(date);
  const text = day.format(format);
  return countsBuddhistYears(locale)
    ? text.replace(day.format('YYYY'), String(day.year() + 543))
    : text;
};
