import type { FieldAttributes } from '../../fields/FieldRecord';
import { TypeOfAttributes } from '../../rules/editorEnums';
import { attributeValue } from '../attributeValue';
import { normalizeAttributeValue } from './normalizeAttributeValue';

const isMeasure = (value: unknown): value is { value?: unknown } =>
  typeof value === 'object' && value !== null;

/** What is written in a field. A floor area is a number with its unit. */
export const textOf = (value: unknown) => {
  const bare = isMeasure(value) ? value.value : value;
  return bare == null ? '' : String(bare);
};

/** The value of a field in which the agent has written this. */
export function withText(value: unknown, text: string, attributes?: FieldAttributes) {
  const typed = attributes?.[TypeOfAttributes.PriceField] ? withoutFraction(text) : text;
  if (!isMeasure(value)) return typed;
  const unit = normalizeAttributeValue(attributeValue(attributes, TypeOfAttributes.FloorSizeField));
  return { ...(typeof unit === 'string' && { unit }), ...value, value: typed };
}

/** Prices are whole: what stands behind the point must not become part of them. */
const withoutFraction = (text: string) => text.replace(/\..*$/, '');
