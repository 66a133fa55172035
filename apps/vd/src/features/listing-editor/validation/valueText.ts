/** A value as one text, whatever its control keeps it in; an absent one has none. */
export function valueText(value: unknown): string | undefined {
  if (value === undefined || value === null) return undefined;
  if (Array.isArray(value)) return value.map((part) => valueText(part) ?? '').join('');
  if (typeof value === 'object') return 'value' in value ? valueText(value.value) : undefined;
  return String(value);
}
