import 'reflect-metadata';
import { decorate, inject, injectable, multiInject } from 'inversify';

// biome-ignore lint/suspicious/noExplicitAny: a token may be any class, whatever it is built from
export type AnyClass<T = unknown> = abstract new (...parameters: any[]) => T;
export type Token<T = unknown> = AnyClass<T> | symbol;

class All {
  constructor(readonly token: Token) {}
}

/** Asks for every binding of a token, as a list in binding order. */
export const all = (token: Token) => new All(token);

/**
 * States what the container hands to a class: one token for each constructor parameter, and
 * whether there is one instance for all or a new one for each who asks.
 */
export function injects(
  target: AnyClass,
  tokens: (Token | All)[] = [],
  scope?: 'Singleton' | 'Transient',
) {
  decorate(injectable(scope), target);
  tokens.forEach((token, index) => {
    const parameter = token instanceof All ? multiInject(token.token) : inject(token);
    decorate(parameter, target, index);
  });
}
