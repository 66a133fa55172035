import type { TransactionMetadata } from '../store/records';

const has = (value: unknown, key: keyof TransactionMetadata) =>
  typeof value === 'object' && value !== null && key in value;

export const isSalesMetaData = (value: unknown): value is TransactionMetadata =>
  has(value, 'salesMetadataSG');

export const isRentalMetaData = (value: unknown): value is TransactionMetadata =>
  has(value, 'rentalMetadataSG');
