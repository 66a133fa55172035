import { DateFormatter } from '@orl/shell/helpers/DateFormatter';
import type { CreditUsage } from './CreditUsage';

/** One section for each day, in the order of the entries. */
export function constructSectionList(entries: CreditUsage[]) {
  const days = new Map<string, CreditUsage[]>();
  for (const entry of entries) {
    const title = DateFormatter.formatDate(entry.date);
    days.set(title, [...(days.get(title) ?? []), entry]);
  }
  return [...days].map(([title, data]) => ({ title, data }));
}
