import type { FieldAttributes } from '../../fields/FieldRecord';
import type { TypeOfAttributes } from '../../rules/editorEnums';
import { attributeValue } from '../attributeValue';

/** The rules count the steps from one. */
export function getLimitValue(attributes: FieldAttributes | undefined, kind: TypeOfAttributes) {
  const place = Number.parseInt(String(attributeValue(attributes, kind)), 10);
  return place > 0 ? place - 1 : undefined;
}
