import { Text } from '@tessel/text';
import { useAtomValue } from 'jotai';
import { transactionProjectAtom } from '../state';
import { useFormatters } from '../useFormatters';
import { useTexts } from '../useTexts';

/** Those of the list that the project was found in hold for its sales as well. */
export function PriceBounds() {
  const t = useTexts();
  const { formatCurrency } = useFormatters();
  const { priceMin, priceMax } = useAtomValue(transactionProjectAtom);
  const min = priceMin && formatCurrency(Number(priceMin));
  const max = priceMax && formatCurrency(Number(priceMax));
  if (!min && !max) return null;
  const text = min && max ? 'between' : min ? 'from' : 'upTo';
  return (
    <Text typography="body/s" color="text/active/secondary">
      {t(`table.prices.${text}`, { min, max })}
    </Text>
  );
}
