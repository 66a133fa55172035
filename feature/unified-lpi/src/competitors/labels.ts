import { formatWithCommas } from '@core/i18n/format';

const grouped = (amount: number) => formatWithCommas(amount);

/** As 595K, or 1.5M. */
function abbreviated(amount: number) {
  if (amount >= 1_000_000) return `${Number((amount / 1_000_000).toFixed(2))}M`;
  return amount >= 1000 ? `${Math.round(amount / 1000)}K` : grouped(amount);
}

export function formatPriceRangeLabel(min: number, max: number) {
  const lowest = `S$ ${abbreviated(min)}`;
  return min === max ? lowest : `${lowest} - ${abbreviated(max)}`;
}

export const formatRadiusLabel = (kilometres: number) => `within ${kilometres} km`;

export const formatPrice = (amount: number) => `S$ ${grouped(amount)}`;
