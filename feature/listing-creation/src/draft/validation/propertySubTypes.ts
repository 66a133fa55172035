/** Codes to look up a field of a draft in, which may be unset. */
export type Codes = readonly (string | null)[];

/** Land and blocks, which have no unit to describe. */
export const singaporeLand: Codes = ['RLAND', 'CLAND', 'CBLOC'];
export const malaysianLand: Codes = ['BLAND', 'RLAND', 'CLAND', 'ALAND', 'ILAND'];
export const malaysianLandOrOther: Codes = [...malaysianLand, 'OTHER'];
