interface Branch {
  [key: string]: unknown;
}

/** Puts values to their places in objects of objects: "price.value" is `{ price: { value } }`. */
export function nested(values: (readonly [path: string, value: unknown])[]) {
  const root: Branch = {};
  for (const [path, value] of values) {
    const keys = path.split('.');
    const last = keys.pop() ?? '';
    const branch = keys.reduce((parent, key) => {
      parent[key] ??= {};
      return parent[key] as Branch;
    }, root);
    branch[last] = value;
  }
  return root;
}

/** The value at such a place, if there is one. */
export const valueAt = (root: object, path: string) =>
  path
    .split('.')
    .reduce<unknown>((branch, key) => (branch as Branch | null | undefined)?.[key], root);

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
