/** The two lists of areas, by the level of their places. */
export const LevelCode = { Regions: 200, HdbEstates: 700 } as const;
export type LevelCode = (typeof LevelCode)[keyof typeof LevelCode];
