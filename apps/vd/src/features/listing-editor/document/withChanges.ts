const isRecord = <Value>(value: Value): value is Value & Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * A listing as it is now, with what the agent has changed: whatever differs from one of its earlier states.
 * Lists count as one value, and so do dates: the form sets the time of one anew by merely reading it, but
 * not its day. What others have changed as well is the agent's, unless `keepsNewer`.
 */
export function withChanges<Document>(
  now: Document,
  earlier: readonly Document[],
  edited: Document,
  keepsNewer = false,
): Document {
  if (earlier.every((state) => isSame(edited, state))) return now;
  if (earlier.every((state) => isSame(now, state))) return edited;
  if (!isRecord(now) || !earlier.every(isRecord) || !isRecord(edited)) {
    return keepsNewer && !earlier.some((state) => isSame(now, state)) ? now : edited;
  }
  if ('unix' in edited) {
    const dates = earlier.map(({ date }) => date);
    return withChanges(now.date, dates, edited.date, keepsNewer) === now.date ? now : edited;
  }
  const names = new Set([...Object.keys(now), ...Object.keys(edited)]);
  const members = [...names].map((name) => [
    name,
    withChanges(
      now[name],
      earlier.map((state) => state[name]),
      edited[name],
      keepsNewer,
    ),
  ]);
  return Object.fromEntries(members.filter(([, value]) => value !== undefined));
}
