import type { AgentProfileEntity } from '@core/local-database';
import { atom } from 'jotai';
import { agentProfileAtom } from '../../state/profileAtoms';

export type TransactionHistory = NonNullable<AgentProfileEntity['transactionHistory']>;

export const transactionDetailsAtom = atom((get) => {
  const transactionHistory = get(agentProfileAtom)?.transactionHistory ?? undefined;
  return { totalTransactions: transactionHistory?.total, transactionHistory };
});

export const agentTransactionTypeAtom = atom(
  (get) => get(agentProfileAtom)?.transactionHistory?.transactionType,
);
