/**
 * Whether a host is a domain, lies below it, or is the same domain of a country, as in ".com.sg".
 * Any longer ending could be somebody else's site that only begins like ours.
 */
export function matchesDomainPattern(hostname: string, pattern: string) {
  const host = hostname.trim();
  const start = pattern === '' ? -1 : host.indexOf(pattern);
  if (start < 0 || (start > 0 && host[start - 1] !== '.')) return false;
  return /^(\/.*|\.[a-z]{2})?$/.test(host.slice(start + pattern.length));
}
