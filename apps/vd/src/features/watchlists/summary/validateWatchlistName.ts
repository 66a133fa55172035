import type { FormatMessage } from '@vd/shell/utilities/text';

/** What is wrong with the name of a watchlist; nothing when it may be used. */
export function validateWatchlistName(
  name: string,
  formatMessage: FormatMessage,
  isDuplicate: boolean,
) {
  const text = (id: string) => formatMessage({ id: `trendwell.watchlist_${id}` });
  if (!name) {
    return { message: text('no_name_error'), placeHolder: text('no_name_error_placeholder') };
  }
  if (name.length > 50) return { message: text('name_length_error') };
  if (/[|;]/.test(name)) return { message: text('name_unsupported_chars_error') };
  if (!isDuplicate) return undefined;
  return {
    message: text('duplicate_name_error'),
    placeHolder: text('duplicate_name_error_placeholder'),
  };
}
