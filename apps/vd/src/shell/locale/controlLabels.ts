import type { Labels } from '@tessel/labels';
import type { FormatMessage } from '@vd/shell/utilities/text/FormatMessage';

/** What a screen reader says of the design system's controls that show no text. */
export function controlLabels(formatMessage: FormatMessage): Labels {
  const text = (id: string) => formatMessage({ id });
  return {
    back: text('kit.back'),
    clear: text('kit.clear'),
    close: text('kit.close'),
    details: text('kit.details'),
    dismiss: text('kit.dismiss'),
    nextMonth: text('kit.next_month'),
    nextPage: text('kit.next_page'),
    page: text('kit.page'),
    previousMonth: text('kit.previous_month'),
    previousPage: text('kit.previous_page'),
    remove: text('kit.remove'),
    year: text('kit.year'),
  };
}
