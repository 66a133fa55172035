import type { FieldEntry, RulesConfiguration } from '../rules/RulesConfiguration';

/** The entries of the rules, where others stand in their place. */
const originals = new WeakMap<RulesConfiguration, Map<string, FieldEntry>>();

/** Puts a changed entry in the place of a field's own, or that one back. */
export function replaceEntry(
  configuration: RulesConfiguration,
  tag: string,
  change: (entry: FieldEntry) => FieldEntry = (entry) => entry,
) {
  const kept = originals.get(configuration) ?? new Map<string, FieldEntry>();
  originals.set(configuration, kept);
  const original = kept.get(tag) ?? configuration.fieldsMap[tag];
  if (!original) return;
  kept.set(tag, original);
  configuration.fieldsMap[tag] = change(original);
}
