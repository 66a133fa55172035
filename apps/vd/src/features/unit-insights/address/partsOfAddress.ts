import type { Transaction } from '../store/records';
import { sortStrings } from './sortStrings';

/** By their names in the records of transactions. */
export type AddressPart = 'buildingNumber' | 'floor' | 'stack' | 'flatTypeName' | 'storey';

const within = (
  sales: readonly Transaction[],
  parts: readonly AddressPart[],
  chosen: readonly string[],
) =>
  sales.filter((sale) =>
    chosen.every((value, index) => {
      const part = parts[index];
      return part && sale[part] === value;
    }),
  );

/** What the next part can be, once those before it are chosen. */
export function optionsOf(
  sales: readonly Transaction[],
  parts: readonly AddressPart[],
  chosen: readonly string[],
) {
  const part = parts[chosen.length];
  if (!part) return [];
  const values = within(sales, parts, chosen).map((sale) => sale[part]);
  return sortStrings([...new Set(values.filter((value) => value !== undefined && value !== null))]);
}

/** Goes on from what the agent has chosen, as long as there is no other choice. */
export function choosePart(
  sales: readonly Transaction[],
  parts: readonly AddressPart[],
  given: readonly string[],
) {
  const chosen = [...given];
  while (chosen.length < parts.length) {
    const [only, ...others] = optionsOf(sales, parts, chosen);
    if (!only || others.length > 0) break;
    chosen.push(only);
  }
  return { chosen, sales: within(sales, parts, chosen) };
}
