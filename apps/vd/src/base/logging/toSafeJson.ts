import { describeError } from './describeError';

const secrets = /authorization|headers|password|secret|token/i;

const withoutSecrets = (key: string, value: unknown) => {
  if (secrets.test(key)) return undefined;
  return value instanceof Error ? describeError(value) : value;
};

const toJson = (value: unknown): string | undefined => {
  try {
    return JSON.stringify(value, withoutSecrets);
  } catch {
    return JSON.stringify(String(value)); // a value that holds itself, for one
  }
};

/** The record as JSON, member by member, so that one that has no JSON form does not lose the others. */
export const toSafeJson = (record: Record<string, unknown>) => {
  const members = Object.entries(record).flatMap(([name, value]) => {
    const json = toJson(value);
    return json === undefined ? [] : `${JSON.stringify(name)}:${json}`;
  });
  return `{${members.join()}}`;
};
