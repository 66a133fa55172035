export type Changes<Base> = {
  [Key in keyof Base]?: Base[Key] extends object ? Changes<Base[Key]> : Base[Key];
};

type Branch = Record<string, unknown>;

const isBranch = (value: unknown): value is Branch =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A copy of a record in which changed leaves, at any depth, replace the leaves at their paths. */
export function merged<Base extends Branch>(base: Base, changes: Changes<Base>): Base {
  const copy: Branch = { ...base };
  for (const [key, change] of Object.entries(changes)) {
    if (change === undefined) continue;
    const current = copy[key];
    copy[key] = isBranch(current) && isBranch(change) ? merged(current, change) : change;
  }
  return copy as Base;
}
