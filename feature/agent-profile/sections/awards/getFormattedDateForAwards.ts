/** The month of an award, in English everywhere. Without its month the year remains. */
export function getFormattedDateForAwards(month?: number, year?: number) {
  if (!month || !year) return String(year ?? '');
  return new Date(year, month - 1).toLocaleDateString('en', { month: 'short', year: 'numeric' });
}
