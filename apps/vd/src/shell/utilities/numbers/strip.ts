/** Rounds to two decimals. */
export const strip = (value: number | string) => Math.round(Number(value) * 100) / 100;
