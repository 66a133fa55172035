import type { BalanceCredit } from '@vd/state/account/BalanceCredit';

/** The agent's credits. Until they have been read, nothing is said to lack them. */
export const getKnownBalance = ({ fetchInfo, data }: BalanceCredit) =>
  fetchInfo.loaded ? data : Number.POSITIVE_INFINITY;
