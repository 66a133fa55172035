import { referenceData } from '@orl/shell/constants/referenceData';
import { NumberFormatter } from '@orl/shell/helpers/NumberFormatter';
import type { LeadListing } from '../../model/Lead';

const write = (amount: number) => NumberFormatter.priceFormatter(amount, false, true, true);

/** Only a draft may have two prices. */
export function getPrice({ salePrice, rentPrice, status }: LeadListing) {
  const prices = [salePrice?.fixed, rentPrice?.fixed].filter((amount) => amount != null);
  const isDraft = Number(status?.code) === referenceData.statusCodes.draft;
  if (prices.length === 0 || (prices.length === 2 && !isDraft)) return undefined;
  return prices.map(write).join(' | ');
}
