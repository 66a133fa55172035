/** What several parts have in common is a file of its own from this size on; less is in each. */
const shareable = 30_000;

/**
 * @typedef {[path: string, name: string]} Use What is used of a module; `everything` for all of it.
 *
 * @typedef {object} Module
 * @property {number} size
 * @property {Use[]} uses What it needs to run.
 * @property {Record<string, Use>} passesOn What it exports of others, by its own names.
 * @property {string[]} opens What it loads with `import()`, each the beginning of a part.
 */

const everything = '*';
exports.everything = everything;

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

  const usersOf = new Map();
  for (const [part, { needed }] of parts) {
    for (const module of needed) {
      if (there.get(part).has(module)) continue;
      usersOf.set(module, [...(usersOf.get(module) ?? []), part]);
    }
  }
  const pieces = new Map();
  for (const [module, users] of usersOf) {
    const key = users.join();
    const piece = pieces.get(key) ?? { name: module, users, modules: [], size: 0 };
    piece.modules.push(module);
    piece.size += modules.get(module).size;
    pieces.set(key, piece);
  }

  const all = [...pieces.values()];
  // Of the shells, which the start opens, only one ever runs.
  const { opened: shells } = parts.get(entry);
  const isShared = ({ users, size }) =>
    users.length > 1 && size >= shareable && !users.every((part) => shells.has(part));
  const fileOf = (together) => ({
    name: together[0],
    users: together,
    modules: all
      .filter((piece) => piece.users.some((part) => together.includes(part)) && !isShared(piece))
      .flatMap((piece) => piece.modules),
  });
  const own = new Map();
  for (const part of parts.keys()) {
    const key = languageOf(part) ?? part;
    own.set(key, [...(own.get(key) ?? []), part]);
  }
  const files = [...[...own.values()].map(fileOf), ...all.filter(isShared)];
  return files.filter((file) => file.modules.length > 0);
};

/** A shell loads the texts of all its features at once: those of a language are one file. */
const languageOf = (part) =>
  /^(.*\bapps\/\w+\/).*(\/texts\/\w+)\.ts$/.exec(part)?.slice(1).join('');

/** The start and every part, with all modules that it needs and the parts that it may open. */
function findParts(entry, modules) {
  const parts = new Map();
  const beginnings = new Set([entry]);
  for (const part of beginnings) {
    const needed = findNeeded(part, modules);
    const opened = new Set(needed.flatMap((module) => modules.get(module).opens));
    parts.set(part, { needed, opened });
    for (const path of opened) beginnings.add(path);
  }
  return parts;
}

function findNeeded(part, modules) {
  const namesOf = new Map();
  const uses = [[part, everything]];
  for (const [path, name] of uses) {
    const names = namesOf.get(path) ?? new Set();
    if (names.has(name)) continue;
    const module = modules.get(path);
    if (names.size === 0) uses.push(...module.uses);
    if (name === everything) uses.push(...Object.values(module.passesOn));
    else if (name in module.passesOn) uses.push(module.passesOn[name]);
    namesOf.set(path, names.add(name));
  }
  return [...namesOf.keys()];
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
