import { Config } from '@core/env';
import type { Country } from '@vd/base/constants/markets';
import type { ListingDocument } from '../document/ListingDocument';
import { propertyTypeOf } from '../document/listingFacts';
import { readTable, rowsOf } from './tables/readTable';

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
my      | land       | RLAND BLAND CLAND ILAND ALAND OTHER
my      | commercial | OFF SOHO SOFO SOVO SHOP SHOPO RTLSP RTLOF FAC LIGHT WAR
th      | home       | CONDO APT
th      | landed     | TERRA SEMI BUNG LANDED
th      | land       | LAND
th      | commercial | OFF RET SHOP FAC WAR
`);

/** By group of property types: the kind of those types that the table above does not name. */
const kindsByGroup: Partial<Record<string, string>> = {
  H: 'public',
  L: 'landed',
  D: 'land',
  O: 'commercial',
  S: 'commercial',
  F: 'commercial',
  G: 'commercial',
};

/**
 * The type of property by which the fields of a listing are found. The service may know more types
 * than the rules do: those have the fields of their group, or of a home.
 */
export function ruledTypeOf({ property, isCommercial }: ListingDocument) {
  const type = propertyTypeOf({ property });
  const types = kindsByType(Config.COUNTRY);
  if (!type || types.some(([known]) => known === type)) return type;
  const usual = isCommercial ? 'commercial' : 'home';
  const kind = kindsByGroup[property?.typeGroup ?? ''] ?? usual;
  const firstOf = (wanted: string) => types.find(([, one]) => one === wanted)?.[0];
  return firstOf(kind) ?? firstOf(usual);
}

/** The types of property whose listings are commercial. */
export const COMMERCIAL_LISTING_PROPERTY_TYPE: readonly string[] = kindsByType(Config.COUNTRY)
  .filter(([, kind]) => kind === 'commercial')
  .map(([type]) => type);

/** The groups whose listings show where exactly they are. */
export const EXCLUDING_LANDED_COMMERCIAL_PROPERTY_TYPE_GROUP: readonly string[] = ['H', 'N', 'A'];
