import type { ProductType } from '@vd/shell/constants/productCodes';
import { useStore } from '@vd/shell/hooks';
import { useCallback, useEffect, useState } from 'react';

/** Asks whether a product can be booked for a listing. What runs already is not asked for. */
export function useValidation(listingId: number, productType: ProductType, isNeeded: boolean) {
  const { adProducts } = useStore();
  const [state, setState] = useState<'asking' | 'accepted' | 'refused' | 'failed'>(
    isNeeded ? 'asking' : 'accepted',
  );

  const validate = useCallback(async () => {
    setState('asking');
    let isAnswered = false;
    await adProducts.validateAdProduct(listingId, productType, () => {
      isAnswered = true;
    });
    const errors = adProducts.data[listingId]?.[productType]?.errors ?? [];
    if (!isAnswered) setState('failed');
    else setState(errors.length > 0 ? 'refused' : 'accepted');
  }, [adProducts, listingId, productType]);

  useEffect(() => {
    if (isNeeded) validate();
  }, [isNeeded, validate]);

  const [error] = adProducts.data[listingId]?.[productType]?.errors ?? [];
  return { state, field: error?.field, validate };
}
