import dayjs from 'dayjs';

/** A moment in seconds as 5 Mar 2026, 09:07 hrs, where the device is. */
export const formatExpiryTimestamp = (seconds: number) =>
  dayjs.unix(seconds).locale('en').format('D MMM YYYY, HH:mm [hrs]');
