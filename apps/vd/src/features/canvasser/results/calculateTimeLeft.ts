import dayjs from 'dayjs';

/** The years and months until a date, or its days when it is near; nothing once it has come. */
export function calculateTimeLeft(date?: string | null) {
  const end = dayjs(date ?? '');
  const now = dayjs();
  if (!end.isAfter(now)) return undefined;

  let years = end.year() - now.year();
  let months = end.month() - now.month();
  let days = end.date() - now.date();
  if (days < 0) {
    months -= 1;
    days += end.subtract(1, 'month').daysInMonth();
  }
  if (months < 0) {
    years -= 1;
    months += 12;
  }
  const isNear = years === 0 && months === 0;
  const parts = [
    years > 0 && `${years}y`,
    months > 0 && `${months}m`,
    isNear && days > 0 && `${days}d`,
  ].filter(Boolean);
  return parts.length > 0 ? `${parts.join(' ')} left` : undefined;
}
