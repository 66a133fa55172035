/** The search for an address, where unit insights begin. */
export const UNIT_INSIGHTS = 'UnitInsights';
export const CONFIRM_ADDRESS = 'ConfirmAddress';
export const PROJECT_DETAILS = 'ProjectDetails';
export const UNIT_DETAILS = 'UnitDetails';
export const PAST_TRANSACTIONS = 'PastTransactions';
export const PAST_TRANSACTIONS_GRAPH = 'PastTransactionsGraph';
