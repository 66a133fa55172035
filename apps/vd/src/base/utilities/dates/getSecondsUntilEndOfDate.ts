/** Takes a day as "YYYY-MM-DD"; negative once the day is over. */
export const getSecondsUntilEndOfDate = (day: string) => {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  const end = new Date(year, month - 1, date, 23, 59, 59, 999);
  return Math.floor((end.getTime() - Date.now()) / 1000);
};
