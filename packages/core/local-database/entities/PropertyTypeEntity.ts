import { optional, text } from '../store/columns';
import { type EntityOf, Table } from '../store/Table';

export const propertyTypeTableScheme = new Table('property_types', {
  code: text,
  description: text,
  parentCode: optional(text),
  parentName: optional(text),
  type: text,
});
export type PropertyTypeEntity = EntityOf<typeof propertyTypeTableScheme>;
