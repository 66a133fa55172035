type Value = null | boolean | number | string | Value[] | { [name: string]: Value };

const isId = /(^id|Id|_id|Ids)$/;
const isCode = /(status|type|quality|code|category)$/i;
const isNumber = /^(0|[1-9]\d{0,14})$/;
const isTime = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d+)?Z$/;

const hours = 8;
const withOffset = (time: string) =>
  new Date(Date.parse(time) + hours * 3_600_000).toISOString().replace('Z', `+0${hours}:00`);

const toNumber = (value: Value) =>
  typeof value === 'string' && isNumber.test(value) ? Number(value) : value;
const toText = (value: Value) => (typeof value === 'number' ? String(value) : value);

/**
 * A record at the end of a list, as a newer service may send it. Photos keep their status: one that nobody
 * has heard of keeps them from counting, which would say something else of the listing.
 */
const withNewCodes = (record: Value) =>
  record && typeof record === 'object' && !Array.isArray(record) && !('urlTemplate' in record)
    ? Object.fromEntries(
        Object.entries(record).map(([name, value]) => [
          name,
          isCode.test(name) && typeof value === 'string' ? 'UNHEARD_OF' : value,
        ]),
      )
    : record;

/** Says the same as a service does that leaves out what is empty. */
function say(
  value: Value,
  changeId: (id: Value) => Value,
  changeText: (text: string) => string,
): Value {
  const again = (it: Value) => say(it, changeId, changeText);
  if (typeof value === 'string') return changeText(value);
  if (Array.isArray(value)) return value.map(again);
  if (value === null || typeof value !== 'object') return value;
  return Object.fromEntries(
    Object.entries(value).flatMap(([name, member]) => {
      if (member === null || (Array.isArray(member) && member.length === 0)) return [];
      if (!isId.test(name)) return [[name, again(member)]];
      return [[name, Array.isArray(member) ? member.map(changeId) : changeId(again(member))]];
    }),
  );
}

const keep = (text: string) => text;

const addNewCodes = (value: Value): Value => {
  if (Array.isArray(value)) {
    const records = value.map(addNewCodes);
    return records.length > 2
      ? [...records.slice(0, -1), withNewCodes(records.at(-1) ?? null)]
      : records;
  }
  if (value === null || typeof value !== 'object') return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [name, addNewCodes(member)]),
  );
};

/**
 * Ways to say the same in JSON. What the app is built against leaves some of it open, and the operator's
 * services may do either.
 */
export const dialects = {
  usual: (value: Value) => value,
  /** Ids are numbers, times have an offset, and what is empty is left out. */
  numbers: (value: Value) =>
    say(value, toNumber, (text) => (isTime.test(text) ? withOffset(text) : text)),
  /** Ids are texts, tenures words (`data/transactions.ts`), and what is empty is left out. */
  texts: (value: Value) => say(value, toText, keep),
  /** Lists end with a record whose codes nobody has heard of. */
  codes: addNewCodes,
};

export type Dialect = keyof typeof dialects;
