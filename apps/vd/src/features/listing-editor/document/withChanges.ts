const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * A listing as it is now, with what the agent has changed in an earlier state of it. Lists count as one
 * value, and so do dates: the form sets the time of one anew by merely reading it, but not its day.
 */
export function withChanges<Document>(now: Document, before: Document, edited: Document): Document {
  if (isSame(now, before)) return edited;
  if (isSame(edited, before)) return now;
  if (!isRecord(now) || !isRecord(before) || !isRecord(edited)) return edited;
  if ('unix' in edited) return edited.date === before.date ? now : edited;
  const names = new Set([...Object.keys(now), ...Object.keys(edited)]);
  const members = [...names].map((name) => [
    name,
    withChanges(now[name], before[name], edited[name]),
  ]);
  return Object.fromEntries(members.filter(([, value]) => value !== undefined));
}
