import type { FieldConfig, FieldName } from '@core/local-database';

/** What the agent has entered so far. */
export type Draft = { readonly [Field in FieldName]?: unknown };
type Config = readonly FieldConfig[];
type FieldValues = NonNullable<FieldConfig['dependencyMap']>;

/** Whether a field applies to a draft, by the rules of the market. */
export const isFieldVisible = (field: FieldName, draft?: Draft | null, config?: Config | null) =>
  draft && config ? checkIsFieldVisible(field, draft, config) : false;

export const getCurrentFieldConfig = (field: FieldName, config: Config) =>
  config.find(({ id }) => id === field);

export function checkIsFieldVisible(field: FieldName, draft: Draft, config: Config): boolean {
  const rules = getCurrentFieldConfig(field, config);
  if (!rules) return false;

  const { dependencyMap = {}, excludedFromMap = {} } = rules;
  return (
    checkIfDependencyMet(dependencyMap, draft, config) &&
    checkIsExcludedFromMap(excludedFromMap, draft, config)
  );
}

/** Whether all of these fields hold one of their values. A hidden field reads as '' and false. */
export const checkIfDependencyMet = (dependencies: FieldValues, draft: Draft, config: Config) =>
  entriesOf(dependencies).every(([field, values]) => {
    const raw = draft[field];
    if (isAbsent(raw)) return false;

    const isVisible = checkIsFieldVisible(field, draft, config);
    const value = isVisible ? getFieldValue(raw) : '';
    const isChecked = isVisible ? getFieldChecked(raw) : false;
    if (values.length === 0) return Boolean(value);

    const chosen = Array.isArray(value) ? value : [value];
    return chosen.some((one) => values.includes(one)) || values.includes(isChecked);
  });

/** Whether none of these fields holds one of its values: true keeps the field in. */
export const checkIsExcludedFromMap = (exclusions: FieldValues, draft: Draft, config: Config) =>
  !entriesOf(exclusions).some(([field, values]) => {
    const raw = draft[field];
    if (isAbsent(raw) || !checkIsFieldVisible(field, draft, config)) return false;

    const read = [getFieldValue(raw), getFieldChecked(raw)];
    return values.length === 0 ? read.some(Boolean) : read.some((one) => values.includes(one));
  });

export const getFieldValue = (raw: unknown) => (isRecord(raw) && 'value' in raw ? raw.value : raw);

export const getFieldChecked = (raw: unknown) =>
  isRecord(raw) && 'isChecked' in raw ? raw.isChecked : undefined;

const entriesOf = (map: FieldValues) =>
  Object.entries(map) as [field: FieldName, values: readonly unknown[]][];
const isAbsent = (raw: unknown) => raw === null || raw === undefined;
const isRecord = (raw: unknown): raw is object => typeof raw === 'object' && raw !== null;
