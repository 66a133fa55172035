import { useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { localeAtom } from './state/agentAtoms';
import { useTexts } from './useTexts';

const NO_DECIMALS = { minimumFractionDigits: 0, maximumFractionDigits: 0 };

export function useFormatters() {
  const t = useTexts();
  const locale = useAtomValue(localeAtom);
  return useMemo(() => {
    const formatCount = (count: number) => count.toLocaleString(locale, NO_DECIMALS);
    const currency = t('table.card.currency');
    return {
      /** Whole amounts. */
      formatCurrency: (amount: number) => `${currency} ${formatCount(amount)}`,
      formatCount,
      formatArea: (area: number) => t('table.card.area', { area: formatCount(area) }),
    };
  }, [t, locale]);
}
