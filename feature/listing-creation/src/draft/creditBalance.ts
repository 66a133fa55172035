import { atom } from 'jotai';
import { unifiedAdProductAppEnabledAtom } from '../base/parameterAtoms';
import { CurrencyTypeCode } from '../data/listings-wrapper/codes';
import type { CreditSummary } from '../data/listings-wrapper/ListingsApi';
import { creditSummaryResultAtom } from './resultAtoms';

interface CreditBalance {
  /** False while nobody knows what the agent can spend. */
  isResolved: boolean;
  data: CreditSummary['data'];
}

export const creditBalanceAtom = atom((get): CreditBalance => {
  const summary = get(unifiedAdProductAppEnabledAtom) ? get(creditSummaryResultAtom) : undefined;
  return summary?.status === 'success'
    ? { isResolved: true, data: summary.data?.data ?? [] }
    : { isResolved: false, data: [] };
});

/** Ad credits are kept for each portal, Totavo Credit for both together. */
export const getCreditBalanceRemaining = (
  { data }: CreditBalance,
  creditType: string,
  brand?: string,
) =>
  data.find(
    (entry) =>
      entry.currencyTypeCode === creditType &&
      (creditType === CurrencyTypeCode.TotavoCredit || entry.brand === brand),
  )?.remaining;

export function hasInsufficientBalance(
  balance: CreditBalance,
  creditType: string,
  cost: number,
  brand?: string,
) {
  const remaining = getCreditBalanceRemaining(balance, creditType, brand);
  return balance.isResolved && (remaining === undefined || remaining < cost);
}
