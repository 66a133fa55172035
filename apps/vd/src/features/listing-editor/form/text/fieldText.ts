import { TypeOfAttributes } from '@vd/domain/reference-data/editorEnums';
import type { FieldAttributes } from '../../fields/FieldRecord';
import { attributeValue } from '../attributeValue';
import { formatFieldValue } from './formatFieldValue';
import { normalizeAttributeValue } from './normalizeAttributeValue';

const isMeasure = (value: unknown): value is { value?: unknown } =>
  typeof value === 'object' && value !== null;

/** What is written in a field. A floor area is a number with its unit. */
export const textOf = (value: unknown) => {
  const bare = isMeasure(value) ? value.value : value;
  return bare == null ? '' : String(bare);
};

/** The fields that show a number in groups of three digits. */
const grouped = [
  TypeOfAttributes.PriceField,
  TypeOfAttributes.MaintenanceFee,
  TypeOfAttributes.FloorSizeField,
];

/** The value of a field in which the agent has written this: what it shows, but no separators. */
export function withText(value: unknown, text: string, attributes?: FieldAttributes) {
  const shown = String(formatFieldValue(text, attributes));
  const typed = grouped.some((kind) => attributes?.[kind]) ? shown.replaceAll(',', '') : shown;
  if (!isMeasure(value)) return typed;
  const unit = normalizeAttributeValue(attributeValue(attributes, TypeOfAttributes.FloorSizeField));
  return { ...(typeof unit === 'string' && { unit }), ...value, value: typed };
}
