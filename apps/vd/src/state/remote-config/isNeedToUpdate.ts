/** An unknown part counts as 0; one that is no number as NaN, which differs from all and is below none. */
const partsOf = (version: string) => version.split('.').map((part) => parseInt(part || '0', 10));

/** Whether the installed version is below the minimum, as far as its own parts go. */
export function isNeedToUpdate(minimum: string, installed: string) {
  const minimumParts = partsOf(minimum);
  for (const [index, part] of partsOf(installed).entries()) {
    const least = minimumParts[index] ?? 0;
    if (part !== least) return part < least;
  }
  return false;
}
