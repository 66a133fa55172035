import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';

/** What is wrong with the name of a watchlist; nothing when it may be used. */
export function validateWatchlistName(
  name: string,
  formatMessage: FormatMessage,
  isDuplicate: boolean,
) {
  const text = (id: string) => formatMessage({ id: `trendwell.watchlist_${id}` });
  if (!name) return text('no_name_error');
  if (name.length > 50) return text('name_length_error');
  if (/[|;]/.test(name)) return text('name_unsupported_chars_error');
  return isDuplicate ? text('duplicate_name_error') : undefined;
}
