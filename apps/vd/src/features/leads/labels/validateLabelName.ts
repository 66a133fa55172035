import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import { LABEL_NAME_MAX_LENGTH } from '@vd/domain/lead/leadConstants';

/** The service writes lists of labels with these between them. */
const hasUnsupportedCharacters = (name: string) => /[|;]/.test(name);

/** Says what is wrong with the name of a label; nothing when it is fine. */
export function validateLabelName(name: string, formatMessage: FormatMessage, isDuplicate = false) {
  const failures = [
    [name === '', 'trendwell.watchlist_no_name_error'],
    [name.length > LABEL_NAME_MAX_LENGTH, 'lead.labels.label_name_length_error'],
    [hasUnsupportedCharacters(name), 'lead.labels.label_name_unsupported_chars_error'],
    [isDuplicate, 'lead.labels.label_duplicate_name_error'],
  ] as const;
  const id = failures.find(([hasFailed]) => hasFailed)?.[1];
  return id && formatMessage({ id });
}
