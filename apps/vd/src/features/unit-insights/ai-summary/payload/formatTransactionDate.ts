import dayjs from 'dayjs';

/** Such as "Mar 2026", whatever the language of the app. */
export function formatTransactionDate(date?: string | null) {
  if (!date) return '';
  const day = dayjs(date);
  return day.isValid() ? day.locale('en').format('MMM YYYY') : date;
}
