export { GoogleMapPlusCode } from './GoogleMapPlusCode';
export { LocationSearch } from './LocationSearch';
export { MaskLocation } from './MaskLocation';
export { PostalCode } from './PostalCode';
export { PropertyFacilities } from './PropertyFacilities';
export { Area, City, District, HDBEstate, State, Street } from './placeFields';
export {
  BumiLot,
  CompletionYear,
  DeveloperName,
  Direction,
  LandTitleType,
  LeaseYearRemaining,
  Tenure,
  TitleType,
} from './propertyFacts';
export { PropertySubType, PropertyType, PropertyUnitType } from './propertyKindFields';
export { Township } from './Township';
