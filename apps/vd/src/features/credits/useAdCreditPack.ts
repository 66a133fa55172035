import { Config } from '@core/env';
import { InAppPurchase, type StoreProduct } from '@platform/purchases';
import { bffUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import { perform } from '@vd/domain/requests/perform';
import { useStore } from '@vd/domain/useStore';
import { useCallback, useEffect, useState } from 'react';
import { IN_APP_PURCHASE_PRICE_TIER } from './priceTiers';

interface Offer {
  /** Missing when the store does not sell it. */
  pack?: StoreProduct;
  isLimitReached: boolean;
}

/** What the agent can buy; nothing until both the store and the operator have answered. */
export function useAdCreditPack() {
  const { locale } = useStore().appState;
  const [offer, setOffer] = useState<Offer>();
  const [hasFailed, setFailed] = useState(false);

  const load = useCallback(async () => {
    setFailed(false);
    const isLoaded = await perform({
      task: 'fetching the ad credits for sale',
      send: () =>
        Promise.all([
          InAppPurchase.requestProducts([IN_APP_PURCHASE_PRICE_TIER.productId]),
          NetworkService.get<{ isLimitReached: boolean }>(
            '/agent/adCreditOrders/limit',
            { data: { region: Config.COUNTRY } },
            {},
            bffUrl(locale),
          ),
        ]),
      show: ([[pack], { isLimitReached }]) => setOffer({ pack, isLimitReached }),
    });
    setFailed(!isLoaded);
  }, [locale]);

  useEffect(() => void load(), [load]);

  return { offer, hasFailed, load };
}
