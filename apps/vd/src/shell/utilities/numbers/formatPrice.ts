import { getCountryCurrency } from './getCountryCurrency';

const shorten = (amount: number) => {
  if (amount >= 1_000_000) return `${(amount / 1_000_000).toFixed(2)}M`;
  if (amount >= 100_000) return `${Math.round(amount / 1000)}K`;
  return amount.toLocaleString();
};

export const formatPrice = (amount?: number | null) =>
  amount ? `${getCountryCurrency()} ${shorten(amount)}` : '';
