import { useTranslate } from '@core/i18n';
import { ListingCreationTranslation } from '../ListingCreationTranslation';
import { formatNumberWithCommas } from './formatNumberWithCommas';

/** Writes how many credits something costs. */
export function useAmount() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  return (count: number, creditTypeKey: string) =>
    `${formatNumberWithCommas(count)} ${t(creditTypeKey, { count })}`;
}
