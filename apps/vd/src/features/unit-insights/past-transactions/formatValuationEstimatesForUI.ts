import { formatNumber } from '@core/i18n/format';
import type { ValuationEstimate } from '../store/records';
import { ValuationDisplayMode } from '../store/valuationCodes';

const mostShown = 50;

function shorten(amount: number) {
  if (amount >= 1_000_000) return `S$ ${(amount / 1_000_000).toFixed(2)}M`;
  return amount >= 1000 ? `S$ ${(amount / 1000).toFixed(0)}K` : `S$ ${amount.toFixed(0)}`;
}

/** The areas of a project with what their homes are worth. */
export const formatValuationEstimatesForUI = (
  estimates: readonly Required<
    Pick<ValuationEstimate, 'areaSqft' | 'minPrice' | 'maxPrice'>
  >[] = [],
  mode: ValuationDisplayMode = ValuationDisplayMode.Currency,
) =>
  estimates.slice(0, mostShown).map(({ areaSqft, minPrice, maxPrice }) => {
    const perSqft = (price: number) => `S$ ${formatNumber(Math.round(price / areaSqft))}`;
    return {
      label: `${formatNumber(areaSqft)} sqft`,
      range:
        mode === ValuationDisplayMode.Psf
          ? `${perSqft(minPrice)} - ${perSqft(maxPrice)} psf`
          : `${shorten(minPrice)} - ${shorten(maxPrice)}`,
    };
  });
