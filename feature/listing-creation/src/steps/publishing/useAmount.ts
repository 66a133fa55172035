import { useTranslate } from '@core/i18n';
import { formatNumberWithCommas } from '../../base/formatNumberWithCommas';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';

/** Writes how many credits something costs. */
export function useAmount() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  return (count: number, creditTypeKey: string) =>
    `${formatNumberWithCommas(count)} ${t(creditTypeKey, { count })}`;
}
