/** Measures of land in Thailand, in square metres. */
export const thaiUnits: Partial<Record<string, number>> = { rai: 1600, ngaan: 400, sqw: 4, sqm: 1 };
