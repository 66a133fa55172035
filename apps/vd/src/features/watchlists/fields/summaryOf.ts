import type { Option } from '@vd/kit/selection-list';
import type { FormatMessage } from '@vd/shell/utilities/text';

/** The one chosen option, or how many there are. */
export function summaryOf(
  options: readonly Option[],
  codes: readonly string[],
  formatMessage: FormatMessage,
) {
  const chosen = options.filter(({ code }) => codes.includes(code));
  return chosen.length > 1
    ? formatMessage(
        { id: 'trendwell.expandable_multi_chips.fields_selected' },
        { count: chosen.length },
      )
    : (chosen[0]?.description ?? '');
}
