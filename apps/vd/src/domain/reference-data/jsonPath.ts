const isNode = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** The members that a path such as "$.sizes.floorArea[0].value" leads through. */
const membersOf = (path: string) => path.split(/[.[\]]+/).filter((name) => name && name !== '$');

/** What a path selects in a document, in a list that is empty when there is nothing. */
export function query(document: unknown, path: string): unknown[] {
  let node = document;
  for (const name of membersOf(path)) {
    if (!isNode(node) || !Object.hasOwn(node, name)) return [];
    node = node[name];
  }
  return node === undefined ? [] : [node];
}

export const read = (document: unknown, path: string): unknown => query(document, path)[0];

/** Sets a member; those on the way to it that are missing are made. */
export function write<Value>(document: object, path: string, value: Value) {
  const members = membersOf(path);
  const last = members.pop();
  if (last === undefined) return value;
  let node = document as Record<string, unknown>;
  for (const name of members) {
    if (!isNode(node[name])) node[name] = {};
    node = node[name] as Record<string, unknown>;
  }
  node[last] = value;
  return value;
}

/** Takes a member out, so that the service does not hear of it. */
export function remove(document: object, path: string) {
  const end = path.lastIndexOf('.');
  const parent = read(document, path.slice(0, end));
  if (isNode(parent)) delete parent[path.slice(end + 1)];
}
