import { readTable } from './readTable';

/** The types of property that have the same fields. */
export const propertyTypeRows = readTable(`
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
