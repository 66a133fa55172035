import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';

const minute = 60;
const hour = 60 * minute;
const day = 24 * hour;

/** In seconds, with the texts for one and for more. */
const units = [
  [365 * day, 'year_ago', 'years_ago'],
  [30 * day, 'month_ago', 'months_ago'],
  [day, 'day_ago', 'days_ago'],
  [hour, 'hour_ago', 'hours_ago'],
  [minute, 'minute_ago', 'minutes_ago'],
  [1, 'second_ago', 'seconds_ago'],
] as const;

/** How long ago a moment was, in its largest unit. Takes the seconds of the moment. */
export function convertRepostUnitTime(moment: number, formatMessage: FormatMessage) {
  const elapsed = Math.trunc(Date.now() / 1000 - moment);
  const unit = units.find(([length]) => length <= elapsed);
  if (!unit) return formatMessage({ id: 'common.now' });
  const [length, one, more] = unit;
  const time = Math.floor(elapsed / length);
  return formatMessage({ id: time === 1 ? one : more }, { time });
}

/** Whether a week has passed since a moment, given in seconds. */
export const textShouldBeHighlighted = (moment: number) => Date.now() / 1000 - moment >= 7 * day;
