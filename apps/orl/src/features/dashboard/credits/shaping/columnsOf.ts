import type { CreditKind } from '@orl/domain/contract/Inventory';

/** The kinds of credits that an agent has, in the order of the columns. */
export const columnsOf = (isTVPEnabled: boolean): CreditKind[] =>
  isTVPEnabled ? ['adcredit', 'totavocredit'] : ['listing', 'adcredit', 'credit'];
