/** The groups of property types. */
export const PropertyTypeCode = { Condo: 'N', Landed: 'L', Apartment: 'A' } as const;
