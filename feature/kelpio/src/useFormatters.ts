import { atom, useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { localeAtom } from './state/agentAtoms';
import { useTexts } from './useTexts';

/** One for all rows: to make it is what takes long on a phone, not to use it. */
const numbersAtom = (maximumFractionDigits: number) =>
  atom((get) => new Intl.NumberFormat(get(localeAtom), { maximumFractionDigits }));
const wholeNumbersAtom = numbersAtom(0);
const smallNumbersAtom = numbersAtom(2);

/** Below it, a rounded price is a wrong one: a square foot of farmland costs less than five. */
const WHOLE_PRICES = 100;

export function useFormatters() {
  const t = useTexts();
  const wholeNumbers = useAtomValue(wholeNumbersAtom);
  const smallNumbers = useAtomValue(smallNumbersAtom);
  return useMemo(() => {
    const formatCount = (count: number) => wholeNumbers.format(count);
    const currency = t('table.card.currency');
    return {
      formatCurrency: (amount: number) =>
        `${currency} ${(amount < WHOLE_PRICES ? smallNumbers : wholeNumbers).format(amount)}`,
      formatCount,
      formatArea: (area: number) => t('table.card.area', { area: formatCount(area) }),
    };
  }, [t, wholeNumbers, smallNumbers]);
}
