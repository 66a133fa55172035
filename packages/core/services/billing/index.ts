export * from './BillingSelfserveResource';
export * from './UtilizedCreditApi';
