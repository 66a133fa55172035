import type { ValueOf } from '@vd/base/constants/ValueOf';

export const TransactionAggregationPeriodSg = {
  Custom: 'CUSTOM',
  Last1Year: 'LAST_1_YEAR',
  Last3Year: 'LAST_3_YEAR',
  Last5Year: 'LAST_5_YEAR',
  LastTransacted1Year: 'LAST_TRANSACTED_1_YEAR',
} as const;
export type TransactionAggregationPeriodSg = ValueOf<typeof TransactionAggregationPeriodSg>;

export const TransactionTypeSg = { Sales: 'SALES', Rentals: 'RENTALS' } as const;
export type TransactionTypeSg = ValueOf<typeof TransactionTypeSg>;

export const IntentType = { Sale: 'Sale', Rent: 'Rent' } as const;
export type IntentType = ValueOf<typeof IntentType>;

/** What the graph of past transactions measures. */
export const ChartType = {
  MedianPrice: 'MedianPrice',
  MedianPsf: 'MedianPsf',
  TransactionCount: 'TransactionCount',
} as const;
export type ChartType = ValueOf<typeof ChartType>;

/** Who asks for an aggregation. Each has a place of its own for the answer. */
export const ScreenType = {
  HistoricalCard: 'HistoricalCard',
  GraphScreen: 'GraphScreen',
  AiSummary: 'AiSummary',
} as const;
export type ScreenType = ValueOf<typeof ScreenType>;
