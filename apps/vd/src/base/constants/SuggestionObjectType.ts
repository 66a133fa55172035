import type { ValueOf } from './ValueOf';

/** The kinds of places, as the services of location suggestions name them. */
export const SuggestionObjectType = {
  None: 'NONE',
  FreeText: 'FREE_TEXT',
  Location: 'LOCATION',
  Region: 'REGION',
  State: 'STATE',
  District: 'DISTRICT',
  SingleDistrict: 'SINGLE_DISTRICT',
  Area: 'AREA',
  Neighborhood: 'NEIGHBORHOOD',
  SubNeighborhood: 'SUB_NEIGHBORHOOD',
  HdbEstate: 'HDB_ESTATE',
  SingleHdbEstate: 'SINGLE_HDB_ESTATE',
  Street: 'STREET',
  Property: 'PROPERTY',
  School: 'SCHOOL',
  Transportation: 'TRANSPORTATION',
  Mrt: 'MRT',
  MrtStation: 'MRT_STATION',
  SingleMrtStation: 'SINGLE_MRT_STATION',
  Lrt: 'LRT',
  Monorail: 'MONORAIL',
  Brt: 'BRT',
  Erl: 'ERL',
  KtmKomuter: 'KTM_KOMUTER',
} as const;
export type SuggestionObjectType = ValueOf<typeof SuggestionObjectType>;

/** The Malaysian rail lines, which are searched like an MRT station. */
export const MY_TRANSPORT_OBJECT_TYPES: readonly string[] = [
  SuggestionObjectType.Mrt,
  SuggestionObjectType.Lrt,
  SuggestionObjectType.Monorail,
  SuggestionObjectType.Brt,
  SuggestionObjectType.Erl,
  SuggestionObjectType.KtmKomuter,
];

const places = [
  SuggestionObjectType.Property,
  SuggestionObjectType.Street,
  SuggestionObjectType.Region,
  SuggestionObjectType.District,
  SuggestionObjectType.Neighborhood,
  SuggestionObjectType.SubNeighborhood,
  SuggestionObjectType.MrtStation,
  SuggestionObjectType.Transportation,
  ...MY_TRANSPORT_OBJECT_TYPES,
];

// What a search for homes or for commercial property asks for, and the property groups it leaves out.
export const OBJECT_TYPE_INCLUSION_RESIDENTIAL = [
  ...places,
  SuggestionObjectType.HdbEstate,
  SuggestionObjectType.School,
].join();
export const OBJECT_TYPE_INCLUSION_COMMERCIAL = places.join();
export const PROPERTY_TYPE_GROUP_EXCLUSION_RESIDENTIAL = 'R,O,I';
export const PROPERTY_TYPE_GROUP_EXCLUSION_COMMERCIAL = 'N,L,H,A';
