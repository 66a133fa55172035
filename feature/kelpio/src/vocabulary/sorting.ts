type ValueOf<Table> = Table[keyof Table];

/** What a list is sorted by: one field of the service. */
export type Sort = Partial<Record<string, 'asc' | 'desc'>>;

export const TransactionSortId = {
  MedianPriceDesc: 'medianPrice-desc',
  MedianPriceAsc: 'medianPrice-asc',
  PricePsfDesc: 'pricePsf-desc',
  PricePsfAsc: 'pricePsf-asc',
} as const;
export type TransactionSortId = ValueOf<typeof TransactionSortId>;

export const ProjectSortId = {
  TransactionsDesc: 'transactions-desc',
  TransactionsAsc: 'transactions-asc',
  ...TransactionSortId,
} as const;
export type ProjectSortId = ValueOf<typeof ProjectSortId>;

export const PROJECT_SORT_DEFAULT: Sort = { transactionsCount: 'desc' };
export const PROJECT_SORT_MAP: Record<ProjectSortId, Sort> = {
  'transactions-desc': { transactionsCount: 'desc' },
  'transactions-asc': { transactionsCount: 'asc' },
  'medianPrice-desc': { median: 'desc' },
  'medianPrice-asc': { median: 'asc' },
  'pricePsf-desc': { medianPsf: 'desc' },
  'pricePsf-asc': { medianPsf: 'asc' },
};

/** The newest sales first. */
export const TRANSACTION_SORT_DEFAULT: Sort = { contractDate: 'desc' };
export const TRANSACTION_SORT_MAP: Record<TransactionSortId, Sort> = {
  'medianPrice-desc': { transactedPrice: 'desc' },
  'medianPrice-asc': { transactedPrice: 'asc' },
  'pricePsf-desc': { psf: 'desc' },
  'pricePsf-asc': { psf: 'asc' },
};
