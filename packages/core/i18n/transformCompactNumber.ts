const units = [
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K'],
] as const;

/** A number as it fits a small place: 1250000 is "1.3M". */
export function transformCompactNumber(number: number) {
  const [size, sign] = units.find(([from]) => number >= from) ?? [];
  return size ? Number((number / size).toFixed(1)) + sign : String(number);
}
