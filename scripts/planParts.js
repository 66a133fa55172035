/** What several parts have in common is a file of its own from this size on; less is in each. */
const shareable = 30_000;

/**
 * @typedef {object} Module
 * @property {number} size
 * @property {string[]} imports What it needs to run.
 * @property {string[]} opens What it loads with `import()`, each the beginning of a part.
 *
 * @typedef {object} File
 * @property {string} name
 * @property {string[]} users The parts that it belongs to.
 * @property {string[]} modules
 */

/**
 * Plans which files the modules of the browser's app go to: one for the start, one for each part
 * that is loaded later, and one for each large piece that the same parts have in common. A part
 * brings what it needs, except what is there already when it is opened.
 *
 * @param {string} entry
 * @param {Map<string, Module>} modules
 */
exports.planParts = (entry, modules) => {
  const parts = findParts(entry, modules);
  const there = findWhatIsThere(entry, parts);

  /** @type {Map<string, string[]>} */
  const usersOf = new Map();
  for (const [part, { needed }] of parts) {
    for (const module of needed) {
      if (!there.get(part)?.has(module))
        usersOf.set(module, [...(usersOf.get(module) ?? []), part]);
    }
  }
  /** @type {Map<string, File & { size: number }>} */
  const pieces = new Map();
  for (const [module, users] of usersOf) {
    const key = users.join();
    const piece = pieces.get(key) ?? { name: module, users, modules: [], size: 0 };
    piece.modules.push(module);
    piece.size += modules.get(module)?.size ?? 0;
    pieces.set(key, piece);
  }

  const isShared = (piece) => piece.users.length > 1 && piece.size >= shareable;
  const all = [...pieces.values()];
  const ownFileOf = (part) => ({
    name: part,
    users: [part],
    modules: all
      .filter((piece) => piece.users.includes(part) && !isShared(piece))
      .flatMap((piece) => piece.modules),
  });
  const files = [...[...parts.keys()].map(ownFileOf), ...all.filter(isShared)];
  return files.filter((file) => file.modules.length > 0);
};

/** The start and every part, with all modules that it needs and the parts that it may open. */
function findParts(entry, modules) {
  const parts = new Map();
  const beginnings = new Set([entry]);
  for (const part of beginnings) {
    const needed = new Set([part]);
    const opened = new Set();
    for (const module of needed) {
      const { imports, opens } = modules.get(module);
      for (const path of imports) needed.add(path);
      for (const path of opens) opened.add(path);
    }
    parts.set(part, { needed, opened });
    for (const path of opened) beginnings.add(path);
  }
  return parts;
}

/** What is there for sure when a part is opened: that which all have who may open it. */
function findWhatIsThere(entry, parts) {
  const there = new Map([[entry, new Set()]]);
  const follow = (part) => {
    const { needed, opened } = parts.get(part);
    const loaded = new Set([...there.get(part), ...needed]);
    for (const path of opened) {
      const before = there.get(path) ?? loaded;
      const now = new Set([...before].filter((module) => loaded.has(module)));
      if (there.get(path)?.size === now.size) continue;
      there.set(path, now);
      follow(path);
    }
  };
  follow(entry);
  return there;
}
