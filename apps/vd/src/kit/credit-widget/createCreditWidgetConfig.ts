import { numberWithCommas } from '@vd/shell/utilities/numbers';
import type { Wallet } from '@vd/state/account/wallets';

/** As the device writes numbers. */
export const formatNumber = (amount: number) => amount.toLocaleString();
export const formatCrestCredits = (amount: number) => numberWithCommas(amount.toFixed(2));

const entry = <Key extends string>(
  key: Key,
  formatter: (amount: number) => string,
  wallet: Wallet | undefined,
  isVisible: boolean,
) => ({
  key,
  amount: wallet?.amount || 0,
  expiring: !!wallet?.isExpiring,
  low: !!wallet?.isLowCredits,
  show: !!wallet && isVisible,
  formatter,
});

/** What the widget shows of each kind of credits. */
export const createCreditWidgetConfig = (
  adCredits: Wallet | undefined,
  adCreditVisible: boolean,
  crestCredits: Wallet | undefined,
  crestCreditVisible: boolean,
) => [
  entry('ad', formatNumber, adCredits, adCreditVisible),
  entry('crest', formatCrestCredits, crestCredits, crestCreditVisible),
];
