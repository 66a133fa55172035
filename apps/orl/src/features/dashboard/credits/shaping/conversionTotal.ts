import type { Conversion, CreditKind } from '@orl/domain/contract/Inventory';

/** The credits of a kind that came from another one, or with null those that there were before. */
export const conversionTotal = (
  conversions: Conversion[],
  type: CreditKind,
  fromType: CreditKind | null = null,
) =>
  conversions
    .filter((entry) => entry.type === type && entry.fromType === fromType)
    .reduce((sum, { statuses }) => sum + (statuses?.provisioned ?? 0), 0);
