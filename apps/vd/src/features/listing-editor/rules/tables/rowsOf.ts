import type { Country } from '@vd/base/constants/markets';

/** The rows that hold in a market: those that name it, or none. */
export const rowsOf = (rows: readonly Record<string, string>[], market: Country) =>
  rows.filter(({ markets }) => !markets || markets.split(' ').includes(market));
