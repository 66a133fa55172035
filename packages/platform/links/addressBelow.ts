/**
 * The address of what stands behind a base, which may come from a link or a message: one that leads out of
 * the base, as by "..", gives the base alone. So does an encoded slash, which a server may decode.
 */
export function addressBelow(base: string, rest: string) {
  const address = base + rest;
  if (!URL.canParse(address)) return base;
  const own = new URL(base);
  const { origin, pathname } = new URL(address);
  const isBelow = origin === own.origin && pathname.startsWith(own.pathname);
  return isBelow && !/%2f|%5c/i.test(pathname.slice(own.pathname.length)) ? address : base;
}
