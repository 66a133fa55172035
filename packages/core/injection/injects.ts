// biome-ignore lint/suspicious/noExplicitAny: a class may be built from anything
type Parameters = any[];
export type Class<T = unknown> = new (...parameters: Parameters) => T;
export type AnyClass<T = unknown> = abstract new (...parameters: Parameters) => T;
export type Token<T = unknown> = AnyClass<T> | symbol;

/** One instance for all, or a new one for each who asks. */
export type Scope = 'Singleton' | 'Transient';

export class All {
  constructor(readonly token: Token) {}
}

/** Asks for every binding of a token, as a list in binding order. */
export const all = (token: Token) => new All(token);

interface Declaration {
  tokens: (Token | All)[];
  scope: Scope;
}
const declarations = new WeakMap<AnyClass, Declaration>();

/** States what the container hands to a class: one token for each constructor parameter. */
export function injects(
  target: AnyClass,
  tokens: Declaration['tokens'] = [],
  scope: Scope = 'Transient',
) {
  declarations.set(target, { tokens, scope });
}

export function declarationOf(target: AnyClass) {
  const declaration = declarations.get(target);
  if (!declaration && target.length > 0) {
    throw new Error(`${target.name} does not say what it is built from.`);
  }
  return declaration ?? { tokens: [], scope: 'Transient' };
}
