import { atom, useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { localeAtom } from './state/agentAtoms';
import { useTexts } from './useTexts';

/** One for all rows: to make it is what takes long on a phone, not to use it. */
const wholeNumbersAtom = atom(
  (get) => new Intl.NumberFormat(get(localeAtom), { maximumFractionDigits: 0 }),
);

export function useFormatters() {
  const t = useTexts();
  const wholeNumbers = useAtomValue(wholeNumbersAtom);
  return useMemo(() => {
    const formatCount = (count: number) => wholeNumbers.format(count);
    const currency = t('table.card.currency');
    return {
      /** Whole amounts. */
      formatCurrency: (amount: number) => `${currency} ${formatCount(amount)}`,
      formatCount,
      formatArea: (area: number) => t('table.card.area', { area: formatCount(area) }),
    };
  }, [t, wholeNumbers]);
}
