const { everything } = require('./planParts');

/** The finished code of one of Metro's modules. */
const codeOf = ({ output }) => output.find(({ type }) => type.startsWith('js/')).data.code;

/** Whether it is loaded with `import()`. */
const isOpened = ({ data }) => !!data.data.asyncType;

/**
 * Reads in its code what a module uses of others: `r(d[4]).leads` is "leads" of the fifth in its
 * list. What an index file passes on is needed when somebody asks for it by its name.
 */
function describeModule(module) {
  const dependencies = [...module.dependencies.values()];
  const code = codeOf(module);
  const uses = [];
  const passesOn = {};
  // What is opened later may be used now as well: then it stands in the list twice.
  const toUse = (index, name = everything) => [
    isOpened(dependencies[index]) ? undefined : dependencies[index].absolutePath,
    name,
  ];

  // In code that has not been made small everything counts as used.
  const [, r] = /^__d\(function\(\w+,(\w+),[^)]*,d\)/.exec(code) ?? [];
  if (r) {
    const member = `(?<!\\w|[^.]\\.)${r}\\(d\\[(\\d+)\\]\\)\\.(\\w+)`;
    const getter = `Object\\.defineProperty\\(\\w+,"(\\w+)",{enumerable:!0,get:function\\(\\){return ${member}}}\\)`;
    const rest = code.replace(new RegExp(getter, 'g'), (_, own, index, name) => {
      passesOn[own] = toUse(index, name);
      return '';
    });
    for (const [, index, name, other] of rest.matchAll(
      new RegExp(`${member}|\\bd\\[(\\d+)\\]`, 'g'),
    )) {
      uses.push(toUse(index ?? other, name));
    }
  } else uses.push(...dependencies.map((_, index) => toUse(index)));

  return {
    size: code.length,
    uses: uses.filter(([path]) => path),
    passesOn,
    opens: dependencies.filter(isOpened).map(({ absolutePath }) => absolutePath),
  };
}

module.exports = { codeOf, describeModule, isOpened };
