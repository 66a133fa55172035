/** The day of a midnight in UTC, as "2030-12-31". */
export const toDayText = (date: Date) => date.toISOString().slice(0, 10);
