import { useTranslate } from '@core/i18n';
import { formatNumberWithCommas } from '../../base/formatNumberWithCommas';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import type { CreditUse } from './posting/offeringsReviewDetailsAtom';

/** Writes how many credits something costs. */
export function useAmount() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  return (count: number, creditTypeKey: string) =>
    `${formatNumberWithCommas(count)} ${t(creditTypeKey, { count })}`;
}

/** What portals cost together: one amount for each kind of credits. */
export function useSum(charges: readonly CreditUse[]) {
  const amountOf = useAmount();
  const sums = new Map<string, number>();
  for (const { creditTypeKey, totalCost } of charges) {
    sums.set(creditTypeKey, (sums.get(creditTypeKey) ?? 0) + totalCost);
  }
  return [...sums].map(([creditTypeKey, sum]) => amountOf(sum, creditTypeKey)).join(' + ');
}

/** The sum where there is more than one thing to add up. */
export function useTotal(charges: readonly CreditUse[]) {
  const sum = useSum(charges);
  return charges.length > 1 ? sum : undefined;
}
