/** The types of property whose listings are commercial. */
export const COMMERCIAL_LISTING_PROPERTY_TYPE: readonly string[] = [
  'OFF',
  'SHOP',
  'SHOPH',
  'RET',
  'FAC',
  'LIGHT',
  'WAR',
  'BIZPK',
  'CLAND',
  'CBLOC',
];

/** The groups whose listings show where exactly they are. */
export const EXCLUDING_LANDED_COMMERCIAL_PROPERTY_TYPE_GROUP: readonly string[] = ['H', 'N', 'A'];
