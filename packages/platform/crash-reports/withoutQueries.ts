/** The addresses in a trail of requests, without what was asked for: that may hold a token. */
export const withoutQueries = <Value>(trail: Readonly<Record<string, Value>>) =>
  Object.fromEntries(
    Object.entries(trail)
      .filter(([name]) => name !== 'http.query')
      .map(([name, value]) => [
        name,
        typeof value === 'string' && /^https?:/.test(value) ? value.replace(/[?#].*/s, '') : value,
      ]),
  );
