interface Comparison {
  price: number;
  /** Of the similar listings. */
  minPrice: number;
  maxPrice: number;
  /** In percent, beside the similar listings. */
  performance: number;
}

/** How an asking price does among similar ones. Most often there is nothing to say. */
export function priceVerdictOf({ price, minPrice, maxPrice, performance }: Comparison) {
  if (price > maxPrice && performance >= 0) return 'outperforming';
  if (price > maxPrice && performance < 0) return 'underperforming';
  if (price >= minPrice && price <= maxPrice && performance < 0) return 'well_priced';
  return 'no_insights';
}
