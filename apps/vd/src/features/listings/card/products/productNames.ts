import type { AdProductConfig } from '@vd/features/ad-products/adProducts';

/** The key of a product's name, which may be another one where it costs credits. */
export const getProductDisplayedNameId = (
  { nameStrResId, paidNameStrResId }: Partial<AdProductConfig>,
  charge = 0,
) => (charge > 0 && paidNameStrResId ? paidNameStrResId : nameStrResId);
