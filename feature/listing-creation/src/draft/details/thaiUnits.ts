/** Thai measures of land, in square metres. */
export const thaiUnits: Partial<Record<string, number>> = { rai: 1600, ngaan: 400, sqw: 4 };
