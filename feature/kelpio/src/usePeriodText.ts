import { formatDateRange, getDurationParts } from './dates';
import { useTexts } from './useTexts';

/** A period with its length: "1 Jan 2029 - 1 Jan 2030 (1 year)". */
export function usePeriodText({
  contractDateFrom: from,
  contractDateTo: to,
}: {
  contractDateFrom: string;
  contractDateTo: string;
}) {
  const t = useTexts();
  const parts = getDurationParts(from, to).map(({ key, count }) => t(`duration.${key}`, { count }));
  return `${formatDateRange(from, to)} (${parts.join(' ')})`;
}
