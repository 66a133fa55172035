/**
 * An address as a report may hold it. What was asked for may be a token, and a part of the path with
 * a long number or an "@" somebody's licence or mail address.
 */
const cleanAddress = (address: string) =>
  address.replace(/[?#].*/s, '').replace(/(?<=[^/:]\/)[^/]*(\d{4}|@|%40)[^/]*/g, '*');

/**
 * Addresses, credentials, mail addresses, and numbers that may be those of a phone or a licence.
 * Each is looked for where a word begins: within a long text without blanks that would take minutes.
 */
const telling =
  /(?<![\w+.-])([a-z][\w+.-]*:\/\/[^\s"'<>]+)|(?<=bearer )\S+|(?<!\S)\S+@\S+|(?<![\w.~+/=-])(?=[\w.~+/=-]*\d)[\w.~+/=-]{24,}|\+?\d(?:[ -]?\d){3,}/gi;

/** A text as a report may hold it: without anything that opens a door or names a person. */
export const cleanText = (text: string) =>
  text.replace(telling, (_, address?: string) => (address ? cleanAddress(address) : '*'));

/** They hold what was asked for, or objects whose words stand in the message already. */
const omitted = ['http.query', 'arguments'];

/** The details of a step on the trail, with clean texts. */
export const cleanTrail = <Value>(trail: Readonly<Record<string, Value>>) =>
  Object.fromEntries(
    Object.entries(trail)
      .filter(([name]) => !omitted.includes(name))
      .map(([name, value]) => [name, typeof value === 'string' ? cleanText(value) : value]),
  );
