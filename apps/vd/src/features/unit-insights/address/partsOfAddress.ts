import type { Transaction } from '../store/records';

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

/** The house number at the beginning, if there is one. */
const numberOf = (text: string) => Number.parseInt(text, 10);

function compare(one: string, other: string) {
  const [first, second] = [numberOf(one), numberOf(other)];
  if (Number.isNaN(first) && Number.isNaN(second)) return one.localeCompare(other);
  if (Number.isNaN(first)) return 1;
  return Number.isNaN(second) ? -1 : first - second;
}

/** As people count: 2, 10, 12A, and then what begins with no number. */
export const sortStrings = (texts: readonly string[]) => [...texts].sort(compare);
