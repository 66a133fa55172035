/** The page of the watchlists that a link names; the first one without a link. */
export function trendwellAddress(base: string, link: string | null) {
  if (!link) return base;
  const page = link.replace(/^.*\/trendwell/s, '');
  // With the time in its address the page is not one that the web view has kept.
  return `${base}${page}${link.includes('?') ? '&' : '?'}time=${Date.now()}`;
}
