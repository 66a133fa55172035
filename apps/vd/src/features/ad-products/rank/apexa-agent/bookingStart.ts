import { formatISODateForCurrentLocale } from '@vd/shell/utilities/dates';

/** A slot that is booked now begins at once. */
export const calculateBookingStartDate = () => new Date();

export const calculateBookingStartDateFormatted = (locale: string) =>
  formatISODateForCurrentLocale(calculateBookingStartDate(), 'D MMM YYYY', locale);
