/** For a text in a row. On phones a long one would otherwise push out what is beside it. */
export const shrinking = { flexShrink: 1 } as const;
