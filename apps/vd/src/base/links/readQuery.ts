import { searchParamsOf } from './searchParamsOf';

export type Query = Record<string, string | string[]>;

/** Reads what follows the "?": a name that ends in "[]" collects a list, any other keeps its last value. */
export const readQuery = (address: string) => {
  const query: Query = {};
  for (const [name, value] of searchParamsOf(address)) {
    if (name.endsWith('[]')) {
      const list = name.slice(0, -2);
      query[list] = [query[list] ?? [], value].flat();
    } else {
      query[name] = value;
    }
  }
  return query;
};
