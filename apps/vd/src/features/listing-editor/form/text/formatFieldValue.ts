import { TypeOfAttributes } from '@vd/domain/reference-data/editorEnums';
import type { FieldAttributes } from '../../fields/FieldRecord';

/** The attributes that have a say in how a value is shown, in their order. */
const formatting = [
  TypeOfAttributes.UnitNumberField,
  TypeOfAttributes.PriceField,
  TypeOfAttributes.MaintenanceFee,
  TypeOfAttributes.FloorSizeField,
  TypeOfAttributes.Integer,
  TypeOfAttributes.OnlyInteger,
];

/** The value as the agent reads it in its field. */
export function formatFieldValue(value: unknown, attributes: FieldAttributes = {}) {
  if (!value) return value;
  return formatting
    .flatMap((kind) => attributes[kind] ?? [])
    .reduce((shown, attribute) => attribute.format(shown) ?? shown, value);
}
