import type { BalanceCredit } from '@vd/domain/account/BalanceCredit';

/** The agent's credits. As long as they could not be read, nothing is said to lack them. */
export const getKnownBalance = ({ fetchInfo, data }: BalanceCredit) =>
  fetchInfo.success ? data : Number.POSITIVE_INFINITY;
