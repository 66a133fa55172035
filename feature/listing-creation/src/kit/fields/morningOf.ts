/** Six in the morning: the same day in the markets, whether the agent is in Auckland or in Los Angeles. */
export const morningOf = (day: Date) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate(), 6);
