/**
 * A text as a report may hold it when there is an address in it. What was asked for may be a token,
 * and a long number in the path somebody's licence.
 */
export const cleanAddress = (text: string) =>
  text.includes('://')
    ? text.replace(/[?#].*/s, '').replace(/(?<=[^/:]\/)[^/]*\d{4}[^/]*/g, '*')
    : text;

/** The trail of a request, with clean addresses. */
export const cleanTrail = <Value>(trail: Readonly<Record<string, Value>>) =>
  Object.fromEntries(
    Object.entries(trail)
      .filter(([name]) => name !== 'http.query')
      .map(([name, value]) => [name, typeof value === 'string' ? cleanAddress(value) : value]),
  );
