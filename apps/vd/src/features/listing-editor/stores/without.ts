const known = new WeakMap<readonly string[], Map<string, string[]>>();

/**
 * A group of fields without one of them, nor so many of its neighbours on either side. A step keeps
 * its fields as long as its list is the very same one: the same question has the same answer.
 */
export function without(tags: string[], tag: string, neighbours = 0): string[] {
  const index = tags.indexOf(tag);
  if (index < 0) return tags;
  const shortened = known.get(tags) ?? new Map<string, string[]>();
  known.set(tags, shortened);
  const list =
    shortened.get(tag) ??
    tags.filter((_, place) => place < index - neighbours || place > index + neighbours);
  shortened.set(tag, list);
  return list;
}
