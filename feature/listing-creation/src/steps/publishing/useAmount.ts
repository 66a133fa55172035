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

/** What several portals cost together, where all take the same kind of credits. */
export function useTotal(charges: readonly CreditUse[]) {
  const amountOf = useAmount();
  const [first, ...others] = charges;
  const isOneKind = others.every(({ creditTypeKey }) => creditTypeKey === first?.creditTypeKey);
  if (!first || others.length === 0 || !isOneKind) return undefined;
  const total = charges.reduce((sum, { totalCost }) => sum + totalCost, 0);
  return amountOf(total, first.creditTypeKey);
}
