const isAbsent = (value: unknown) => value === undefined || value === null;

const isHollow = (value: unknown) =>
  typeof value === 'object' && value !== null && Object.keys(value).length === 0;

/** Leaves out what holds nothing. What an entry of a list holds may be nothing. */
export function cleanPayload(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.filter((item) => !isAbsent(item)).map(cleanPayload);
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, member]) => !isAbsent(member))
      .map(([name, member]) => [name, cleanPayload(member)])
      .filter(([, member]) => !isHollow(member)),
  );
}
