/**
 * An address as a report may hold it. What was asked for may be a token, and a long number in the
 * path somebody's licence.
 */
const cleanAddress = (address: string) =>
  address.replace(/[?#].*/s, '').replace(/(?<=[^/:]\/)[^/]*\d{4}[^/]*/g, '*');

/**
 * Addresses, credentials, mail addresses, and numbers that may be those of a phone or a licence.
 * Each is looked for where a word begins: within a long text without blanks that would take minutes.
 */
const telling =
  /(?<!\S)\S+:\/\/\S+|(?<=bearer )\S+|(?<!\S)\S+@\S+|(?<![\w.~+/=-])(?=[\w.~+/=-]*\d)[\w.~+/=-]{24,}|\+?\d(?:[ -]?\d){3,}/gi;

/** A text as a report may hold it: without anything that opens a door or names a person. */
export const cleanText = (text: string) =>
  text.replace(telling, (part) => (part.includes('://') ? cleanAddress(part) : '*'));

/** They hold what was asked for, or objects whose words stand in the message already. */
const omitted = ['http.query', 'arguments'];

/** The details of a step on the trail, with clean texts. */
export const cleanTrail = <Value>(trail: Readonly<Record<string, Value>>) =>
  Object.fromEntries(
    Object.entries(trail)
      .filter(([name]) => !omitted.includes(name))
      .map(([name, value]) => [name, typeof value === 'string' ? cleanText(value) : value]),
  );
