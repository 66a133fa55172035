import { numberSeparatorFormatter } from '@vd/base/utilities/numbers';

/** Puts the label of the field and the value that counts into a message. */
export function fillErrorWithValues(
  template: string,
  label: string,
  value: unknown,
  type?: 'price',
) {
  const message = template.replace('{0}', () => label);
  if (!value) return message;
  const text = String(value);
  return message.replace('{1}', () => (type === 'price' ? numberSeparatorFormatter(text) : text));
}
