import { Config } from '@core/env';
import type { Country } from '@vd/shell/constants/markets';
import { propertyTypeRows } from './tables/propertyTypeRows';
import { rowsOf } from './tables/rowsOf';

/** The types of property of a market, each with its kind. */
export const kindsByType = (market: Country) =>
  rowsOf(propertyTypeRows, market).flatMap(({ kind = '', types = '' }) =>
    types.split(' ').map((type) => [type, kind] as const),
  );

/** The types of property whose listings are commercial. */
export const COMMERCIAL_LISTING_PROPERTY_TYPE: readonly string[] = kindsByType(Config.COUNTRY)
  .filter(([, kind]) => kind === 'commercial')
  .map(([type]) => type);

/** The groups whose listings show where exactly they are. */
export const EXCLUDING_LANDED_COMMERCIAL_PROPERTY_TYPE_GROUP: readonly string[] = ['H', 'N', 'A'];
