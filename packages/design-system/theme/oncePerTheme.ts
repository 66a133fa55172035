import type { Tessel } from './Tessel';

type Token = string | number | boolean | undefined;

/**
 * Derives a value, as a rule a style, once for each theme and set of tokens. So a thousand rows
 * share one style object, which the framework compares by identity.
 */
export function oncePerTheme<Tokens extends Token[], Value>(
  derive: (tessel: Tessel, ...tokens: Tokens) => Value,
) {
  const themes = new WeakMap<Tessel, Map<string, Value>>();

  return (tessel: Tessel, ...tokens: Tokens): Value => {
    let values = themes.get(tessel);
    if (!values) {
      values = new Map();
      themes.set(tessel, values);
    }
    const key = tokens.join();
    let value = values.get(key);
    if (value === undefined) {
      value = derive(tessel, ...tokens);
      values.set(key, value);
    }
    return value;
  };
}
