import { formatISODateForCurrentLocale } from '@core/i18n/format';
import dayjs, { type ConfigType } from 'dayjs';

/** A day of a campaign, with the year as the app's language counts it. */
export const formatCampaignDate = (date: ConfigType, format = 'DD MMM YYYY') =>
  formatISODateForCurrentLocale(date, format, dayjs.locale());
