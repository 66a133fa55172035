/** The whole selection after a tap. A tap before the start of a range starts it anew. */
export function pickDate(date: Date, [start, end]: (Date | undefined)[], isRange: boolean) {
  return isRange && start && !end && date >= start ? [start, date] : [date];
}
