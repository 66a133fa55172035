/*
 * Works out which credit packs an agent can buy and carries a purchase through to its message. The
 * feature switches pick the packs in iAPOptions, load keeps those the app store also knows, and
 * buy hands an id to the shared purchases object. Afterwards finish either calls onBought or reads
 * the state of that object to choose a notice. New switches produce a new load, which the effect
 * runs.
 */
import { Newest } from '@core/lifecycle';
import { tell } from '@core/notices';
import { Application } from '@orl/base/application/Application';
import { t } from '@orl/base/texts/t';
import { useCreditPurchases } from '@orl/domain/credits/CreditPurchasesProvider';
import { useIsUnifiedAdProductEnabled, useUser } from '@orl/domain/session/useUser';
import { InAppPurchase } from '@platform/purchases';
import { useCallback, useEffect, useMemo, useState } from 'react';

/** The packs that the store sells to the agent; nothing until it has answered. */
export function useCreditPacks(onBought: () => void) {
  const isTVPEnabled = useIsUnifiedAdProductEnabled();
  const { user } = useUser();
  const isCreditFlattening = user?.featureToggle?.isCreditFlattening;
  // Memoized because load depends on it: a new array on each render would rebuild load, and the
  // effect would ask the store again every time.
  const offered = useMemo(
    () => iAPOptions({ isTVPEnabled, isCreditFlattening }),
    [isTVPEnabled, isCreditFlattening],
  );
  const purchases = useCreditPurchases();
  const [loads] = useState(() => new Newest());
  const [packs, setPacks] = useState<CreditPackOption[]>();
  const [hasFailed, setFailed] = useState(false);

  const load = useCallback(async () => {
    const isNewest = loads.begin();
    setFailed(false);
    // A pack that the store still holds cannot be bought again. It may be from before the app was installed.
    purchases.settle();
    try {
      const products = await InAppPurchase.requestProducts(offered.map(({ id }) => id));
      if (!isNewest()) return;
      // Filtering the offered packs, not the store's products, keeps their order and titles. If
      // the store knows only one of two ids, one pack is left; if it knows neither, the result is
      // an empty array, which differs from undefined.
      setPacks(offered.filter(({ id }) => products.some((product) => product.id === id)));
    } catch {
      if (isNewest()) setFailed(true);
    }
  }, [loads, offered, purchases]);

  useEffect(() => {
    load();
  }, [load]);

  /** New credits are told wherever they arrive. */
  async function finish(isCredited: Promise<boolean>) {
    if (await isCredited) return onBought();
    // Read after the await, when it reflects how the attempt ended. A state other than these
    // three, as after the agent cancels, tells nothing.
    const { state } = purchases;
    if (state === 'failed') tell({ text: t('credit_pack_failed'), isFailure: true });
    if (state === 'unpaid') tell({ text: t('credit_pack_unpaid'), stays: true });
    if (state === 'paid') {
      // Settles instead of buying, since the agent has already paid. The result passes through
      // finish again, so another failure can offer another retry.
      const retry = () => void finish(purchases.settle());
      tell({ text: t('credit_pack_paid'), stays: true, retry });
    }
  }

  function buy({ id }: CreditPackOption) {
    // The buttons are disabled only with the next render, so a quick second press can still get
    // here.
    if (!purchases.isBusy) finish(purchases.buy(id));
  }

  return { packs, hasFailed, isBuying: purchases.isBusy, load, buy };
}

interface CreditPackOption {
  /** Of the product in the app store. */
  id: string;
  title: string;
  subtitle: string;
  /** In Malaysian ringgit. */
  price: number;
}

/**
 * Internal builds use product ids of their own, ending for example in ".internal.adcredits"
 * instead of ".adcredits".
 */
const prefix = `asia.qlx.ios.apps.malaysia.pro${Application.isInternal ? '.internal' : ''}`;

const featuredCredits: CreditPackOption = {
  id: `${prefix}.featurecredits`,
  title: '13 Featured Credits',
  subtitle: 'MYR 299.90',
  price: 299.9,
};
const adCredits: CreditPackOption = {
  id: `${prefix}.adcredits`,
  title: '20 Ad Credits',
  subtitle: 'MYR 74.90',
  price: 74.9,
};
const totavoCredits: CreditPackOption = {
  id: `${prefix}.totavocredits`,
  title: '100 Totavo Credits',
  subtitle: 'MYR 619.90',
  price: 619.9,
};

interface Switches {
  isTVPEnabled?: boolean;
  isCreditFlattening?: boolean;
}

/** The packs of the credits that the agent can use. */
export function iAPOptions({ isTVPEnabled, isCreditFlattening }: Switches) {
  if (isTVPEnabled) return [totavoCredits];
  return isCreditFlattening ? [adCredits] : [featuredCredits, adCredits];
}
