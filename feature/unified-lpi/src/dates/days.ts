const dayLength = 24 * 60 * 60_000;

/** One day of a range, whose year is written apart. */
export const lpiDateFormatType = 'D MMM';
export const lpiYearFormatType = 'YYYY';

/** The services cut days in UTC: "2030-12-31". */
export const dayKey = (time: number) => new Date(time).toISOString().slice(0, 10);

/** The day of a key or of a timestamp, as it is written there. */
export const normalizeDateKey = (date: string) => date.slice(0, 10);

/** Every day from the first to the last, both included. */
export function generateDateRange(startDate: string, endDate: string) {
  const days: string[] = [];
  for (let time = Date.parse(startDate); time <= Date.parse(endDate); time += dayLength) {
    days.push(dayKey(time));
  }
  return days;
}

/** From so many days before a day until that day. */
export const pastDays = (count: number, endDate: string) => ({
  startDate: dayKey(Date.parse(endDate) - count * dayLength),
  endDate,
});
