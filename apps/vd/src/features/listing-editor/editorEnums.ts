import type { ValueOf } from '@vd/base/constants/ValueOf';

/** The steps of the editor, in their order. */
export const Screen = {
  Location: 'location',
  UnitDetails: 'unitDetails',
  Media: 'media',
  Summary: 'summary',
} as const;
export type Screen = ValueOf<typeof Screen>;

/** The control that shows a field. */
export const FieldTypes = {
  Text: 'text',
  Images: 'images',
  Videos: 'videos',
  Radio: 'radio',
  RadioGroup: 'radioGroup',
  Location: 'location',
  TextFieldDefaultHelperText: 'textWithHelp',
  SideBySide: 'sideBySide',
  Dropdown: 'dropdown',
  SlideUpDropdown: 'slideUpDropdown',
  ToggleButtonGroup: 'toggles',
  ToggleButtonGroupViewMore: 'foldedToggles',
  NumberTextField: 'number',
  Multiline: 'multiline',
  DecimalText: 'decimal',
  NumericInputStepper: 'stepper',
  Checkbox: 'checkbox',
  DatePicker: 'date',
  LineSeparator: 'line',
  ChiptFilter: 'listingType',
  ListingV3Toggle: 'v3Toggle',
} as const;
export type FieldTypes = ValueOf<typeof FieldTypes>;

/** The fields that the logic of the editor knows by name. */
export const FieldTags = {
  District: 'district',
  HdbState: 'hdbEstate',
  PropertyName: 'propertyName',
  StreetName: 'streetName',
  Top: 'top',
  ExistingPostalCode: 'existingPostalCode',
  Photos: 'photos',
  Videos: 'videos',
} as const;
export type FieldTags = ValueOf<typeof FieldTags>;

/** What an attribute or a validation does to a field. */
export const FieldType = {
  Reset: 'reset',
  Hidden: 'hidden',
  Editable: 'editable',
  ResetError: 'resetError',
  Message: 'message',
  Validation: 'validation',
} as const;
export type FieldType = ValueOf<typeof FieldType>;

export const TypeOfAttributes = {
  UnitNumberField: 'unitNumberField',
  PriceField: 'priceField',
  NotEqualsAndNoData: 'notEqualsAndNoData',
  HasFloorsValue: 'hasFloorsValue',
  Integer: 'integer',
  Empty: 'empty',
  DateBeforeReadyMove: 'dateBeforeReadyMove',
  MaintenanceFee: 'maintenanceFee',
  FloorSizeField: 'floorSizeField',
  LandSizeField: 'landSizeField',
  OnlyInteger: 'onlyInteger',
  IsValidPostalCode: 'isValidPostalCode',
  ShowHighCeiling: 'showHighCeiling',
  Equals: 'equals',
  ListingLocations: 'listingLocations',
  Disabled: 'disabled',
  Separator: 'separator',
  ShowRequired: 'showRequired',
  Counter: 'counter',
  StepMin: 'stepMin',
  StepMax: 'stepMax',
  AutofocusExceptionPropertyId: 'autofocusExceptionPropertyId',
  /** Its presence alone counts. */
  Optional: 'optional',
} as const;
export type TypeOfAttributes = ValueOf<typeof TypeOfAttributes>;

/** How the options of a field are made. */
export const ReferenceDataCodeType = {
  Blank: 'blank',
  BumiLot: 'bumiLot',
  CommercialListingType: 'commercialListingType',
  DependentOnParent: 'dependentOnParent',
  Field: 'field',
  GeoAreas: 'geoAreas',
  GeoDistricts: 'geoDistricts',
  GeoRegions: 'geoRegions',
  HighCeiling: 'highCeiling',
  LimitedFloors: 'limitedFloors',
  LiveTour: 'liveTour',
  LocationTenure: 'locationTenure',
  Ramp: 'ramp',
  TitleTypeOptional: 'titleTypeOptional',
} as const;
export type ReferenceDataCodeType = ValueOf<typeof ReferenceDataCodeType>;

/** As the listing document has them. */
export const ListingTypeCodes = {
  Sale: 'SALE',
  Rent: 'RENT',
  /** To be let, and not yet said whether as a whole or by the room. */
  RentUi: 'RENT_UI',
  Room: 'ROOM',
  Opt: 'OPT',
} as const;
export type ListingTypeCodes = ValueOf<typeof ListingTypeCodes>;

export const ValidationCompareType = { Is: 'is', Should: 'should' } as const;
export type ValidationCompareType = ValueOf<typeof ValidationCompareType>;

export const Validations = { Required: 'required' } as const;

/** Fields that nobody writes in: the keyboard leads past them. */
export const EXCLUDED_FROM_FOCUS_NEXT: readonly string[] = [
  'lc_v3_toggle_view',
  'line_before_diversity',
  'line_after_diversity',
];
