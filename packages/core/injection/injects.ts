// biome-ignore lint/suspicious/noExplicitAny: a class may be built from anything
type Parameters = any[];
export type Class<T = unknown> = new (...parameters: Parameters) => T;
export type AnyClass<T = unknown> = abstract new (...parameters: Parameters) => T;
export type Token<T = unknown> = AnyClass<T> | symbol;

/** One instance for all, or a new one for each who asks. */
export type Scope = 'Singleton' | 'Transient';

export class All<T = unknown> {
  constructor(readonly token: Token<T>) {}
}

/** Asks for every binding of a token, as a list in binding order. */
export const all = <T>(token: Token<T>) => new All(token);

interface Declaration {
  tokens: (Token | All)[];
  scope: Scope;
}
const declarations = new WeakMap<AnyClass, Declaration>();

/** What a parameter can come from: a class that makes such a value, or a symbol, which tells nothing. */
type SourceOf<Value> = Token<Value> | (Value extends readonly (infer Item)[] ? All<Item> : never);
type SourcesOf<Values extends unknown[]> = { [Index in keyof Values]: SourceOf<Values[Index]> };

/** States what the container hands to a class: one token for each constructor parameter, in their order. */
export function injects<Values extends unknown[]>(
  target: abstract new (...values: Values) => unknown,
  ...[tokens, scope = 'Transient']: Values extends []
    ? [tokens?: [], scope?: Scope]
    : [tokens: SourcesOf<Values>, scope?: Scope]
) {
  declarations.set(target, { tokens: tokens ?? [], scope });
}

export function declarationOf(target: AnyClass) {
  const declaration = declarations.get(target);
  if (!declaration && target.length > 0) {
    throw new Error(`${target.name} does not say what it is built from.`);
  }
  return declaration ?? { tokens: [], scope: 'Transient' };
}
