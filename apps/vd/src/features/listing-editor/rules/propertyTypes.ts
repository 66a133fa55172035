import { Config } from '@core/env';
import { propertyTypeRows } from './tables/propertyTypeRows';
import { rowsOf } from './tables/rowsOf';

/** The types of property of the market, each with its kind. */
export const kindsByType = new Map(
  rowsOf(propertyTypeRows, Config.COUNTRY).flatMap(({ kind = '', types = '' }) =>
    types.split(' ').map((type) => [type, kind] as const),
  ),
);

/** The types of property whose listings are commercial. */
export const COMMERCIAL_LISTING_PROPERTY_TYPE: readonly string[] = [...kindsByType]
  .filter(([, kind]) => kind === 'commercial')
  .map(([type]) => type);

/** The groups whose listings show where exactly they are. */
export const EXCLUDING_LANDED_COMMERCIAL_PROPERTY_TYPE_GROUP: readonly string[] = ['H', 'N', 'A'];
