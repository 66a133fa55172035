/** Fixed texts: the text of a chosen location may begin with them. */
export const ALL_DISTRICTS_DESCRIPTION = 'All districts';
export const ALL_HDB_ESTATES_DESCRIPTION = 'All HDB estates';
export const ALL_AREAS_DESCRIPTION = 'All areas';

/** The text of a location without the entry that stands for all places of the list. */
export function removeDefaultSelectionFromSuggestionItem(text?: string) {
  const [first = '', ...others] = text?.split(',') ?? [];
  const isAll =
    first.includes(ALL_DISTRICTS_DESCRIPTION) || first.includes(ALL_HDB_ESTATES_DESCRIPTION);
  return isAll ? others.join(',') : text;
}
