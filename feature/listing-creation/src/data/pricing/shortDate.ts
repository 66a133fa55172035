import { formatDateOfPhone } from '@core/i18n/format';

/** A day as the phone's owner writes it, such as "5 Mar 2027". */
export const shortDate = (date: Date | null) =>
  date ? formatDateOfPhone(date, { day: 'numeric', month: 'short', year: 'numeric' }) : undefined;
