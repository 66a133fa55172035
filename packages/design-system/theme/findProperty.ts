/** The leaf at a path of keys joined by "/", or nothing. */
export const findProperty = (table: object, path: string) =>
  path
    .split('/')
    .reduce<unknown>((found, key) => (found as Record<string, unknown> | undefined)?.[key], table);
