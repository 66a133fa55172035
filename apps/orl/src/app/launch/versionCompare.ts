/**
 * 1 when the first version is the higher one, -1 when it is the lower one, 0 when they are equal. With
 * `zeroExtend`, "3.9" is as high as "3.9.0".
 */
export function versionCompare(one: string, other: string, { zeroExtend = false } = {}) {
  const parts = one.split('.').map(Number);
  const otherParts = other.split('.').map(Number);
  const missing = zeroExtend ? 0 : -1;
  for (const index of parts.length > otherParts.length ? parts.keys() : otherParts.keys()) {
    const difference = (parts[index] ?? missing) - (otherParts[index] ?? missing);
    if (difference !== 0) return Math.sign(difference);
  }
  return 0;
}
