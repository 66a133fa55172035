/** The space below the last option of a sheet. */
export const getFlatListBottomPadding = (spacing: number, inset: number) => 2 * spacing + inset;
