/** The public members of a class. */
export type Operations<T> = Pick<T, keyof T>;

/** Lets an object do what its parts can do, under the same names. What it can do itself stays. */
export function handOn(whole: object, ...parts: object[]) {
  for (const part of parts) {
    const own: Record<string, unknown> = part as never;
    const names = [
      ...Object.keys(part),
      ...Object.getOwnPropertyNames(Object.getPrototypeOf(part)),
    ];
    for (const name of names) {
      if (name in whole || typeof own[name] !== 'function') continue;
      Object.defineProperty(whole, name, { value: (own[name] as () => unknown).bind(part) });
    }
  }
}
