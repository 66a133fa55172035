import type { ValueOf } from '@vd/base/constants/ValueOf';

/** As in the `property_type_group` of a project. */
export const PropertyTypeGroup = { Hdb: 'H', Condo: 'N', Landed: 'L' } as const;
export type PropertyTypeGroup = ValueOf<typeof PropertyTypeGroup>;

export const PropertyType = { Hdb: 'HDB' } as const;

export const ModalVariant = { Radio: 'radio', Check: 'check', Tick: 'tick' } as const;
export type ModalVariant = ValueOf<typeof ModalVariant>;

/** What counts as a condominium in the records of transactions. */
export const CondoPropertyTypes = ['Apartment', 'Condominium', 'Executive Condominium'];

/** How transactions are compared with each filter. The order is the one in which they are sent. */
export const FilterMap = {
  storey: 'eq',
  flatTypeName: 'contains',
  projectName: 'contains',
  buildingNumber: 'eq',
  floor: 'eq',
  stack: 'eq',
  propertyIdVando: 'eq',
  bedrooms: 'eq',
  bathrooms: 'eq',
  address: 'contains',
  districtCode: 'eq',
  contractDate: 'range',
  propertyTypeCode: 'eq',
  propertyTypeLiteral: 'in',
  areaSqft: 'range',
  propertyTypeEnum: 'eq',
  completionYear: 'range',
  tenureType: 'eq',
  hdbEstateCode: 'eq',
} as const;
