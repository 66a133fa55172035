import { Config } from '@core/env';
import type { Country } from '@vd/base/constants/markets';
import { readTable } from './tables/readTable';
import { rowsOf } from './tables/rowsOf';

/** The types of property of a market, each with its kind. */
export const kindsByType = (market: Country) =>
  rowsOf(propertyTypeRows, market).flatMap(({ kind = '', types = '' }) =>
    types.split(' ').map((type) => [type, kind] as const),
  );

/** The types of property that have the same fields. */
const propertyTypeRows = readTable(`
markets | kind       | types
sg      | public     | HDB
sg      | home       | CONDO APT EXCON
sg      | landed     | TERRA SEMI BUNG LANDED RLAND
sg      | commercial | OFF SHOP FAC LIGHT WAR CLAND CBLOC
my      | home       | CONDO APT FLAT SRES
my      | landed     | TERRA SEMI BUNG LANDED
my      | land       | RLAND BLAND CLAND ILAND ALAND
my      | commercial | OFF SOHO SOFO SOVO SHOP SHOPO RTLSP FAC LIGHT WAR
th      | home       | CONDO APT
th      | landed     | TERRA SEMI BUNG LANDED
th      | land       | LAND
th      | commercial | OFF RET SHOP FAC WAR
`);

/** The types of property whose listings are commercial. */
export const COMMERCIAL_LISTING_PROPERTY_TYPE: readonly string[] = kindsByType(Config.COUNTRY)
  .filter(([, kind]) => kind === 'commercial')
  .map(([type]) => type);

/** The groups whose listings show where exactly they are. */
export const EXCLUDING_LANDED_COMMERCIAL_PROPERTY_TYPE_GROUP: readonly string[] = ['H', 'N', 'A'];
