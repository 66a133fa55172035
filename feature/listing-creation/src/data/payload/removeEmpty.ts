/** Takes out what has no value, and objects in which nothing is left. Null and lists stay. */
export function removeEmpty(value: unknown): unknown {
  const isSet = (one: unknown) => one !== undefined;
  if (Array.isArray(value)) return value.map(removeEmpty).filter(isSet);
  if (typeof value !== 'object' || value === null) return value;

  const entries = Object.entries(value)
    .map(([key, one]) => [key, removeEmpty(one)] as const)
    .filter(([, one]) => isSet(one));
  return entries.length > 0 ? Object.fromEntries(entries) : undefined;
}
