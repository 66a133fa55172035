import type { TransactionMetadata } from '../store/records';

export const isSalesMetaData = (value: unknown): value is TransactionMetadata =>
  typeof value === 'object' && value !== null && 'salesMetadataSG' in value;
