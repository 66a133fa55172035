/** Phones lay out a row as the list does by itself. */
export const ListCell = undefined;
