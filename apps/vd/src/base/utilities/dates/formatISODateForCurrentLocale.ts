import { Config } from '@core/env';
import { formatISODateForCurrentLocale as formatDate } from '@core/i18n';
import type { ConfigType } from 'dayjs';

/** Only Thailand counts Buddhist years. */
export const formatISODateForCurrentLocale = (
  date: ConfigType,
  format?: string,
  locale: string = Config.LOCALE,
) => formatDate(date, format, Config.COUNTRY === 'th' ? locale : undefined);
