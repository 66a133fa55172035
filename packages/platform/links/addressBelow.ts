/**
 * The address of what stands behind a base, which may come from a link or a message: one that leads out of
 * the base, as by "..", gives the base alone.
 */
export function addressBelow(base: string, rest: string) {
  const address = base + rest;
  if (!URL.canParse(address)) return base;
  const own = new URL(base);
  const { origin, pathname } = new URL(address);
  return origin === own.origin && pathname.startsWith(own.pathname) ? address : base;
}
