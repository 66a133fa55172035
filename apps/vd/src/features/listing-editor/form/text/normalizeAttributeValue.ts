/** What an attribute says beside a value, such as the unit in "{0} sqft". */
export const normalizeAttributeValue = (value: unknown) =>
  typeof value === 'string' ? value.replace('{0}', '').trim() : value;
