import type { Country } from '@vd/base/constants/markets';

/** Reads rows whose cells stand between bars, each by the names in the first row. */
export function readTable(text: string): Record<string, string>[] {
  const [names = [], ...rows] = text
    .trim()
    .split('\n')
    .map((line) => line.split('|').map((cell) => cell.trim()));
  return rows.map((cells) =>
    Object.fromEntries(names.map((name, column) => [name, cells[column] ?? ''])),
  );
}

/** The rows that hold in a market: those that name it, or none. */
export const rowsOf = (rows: readonly Record<string, string>[], market: Country) =>
  rows.filter(({ markets }) => !markets || markets.split(' ').includes(market));
