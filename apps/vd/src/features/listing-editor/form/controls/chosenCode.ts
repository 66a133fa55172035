import type { FieldEntry } from '../../rules/RulesConfiguration';

/** The code of the chosen option: the default one until the agent has chosen. */
export function chosenCode(value: unknown, { defaultValue }: FieldEntry) {
  const code = value || defaultValue;
  return code ? String(code) : undefined;
}
