import { Newest } from '@core/lifecycle';
import { Application } from '@orl/base/application/Application';
import { t } from '@orl/base/texts/t';
import { useIsUnifiedAdProductEnabled } from '@orl/domain/session/useIsUnifiedAdProductEnabled';
import { useUser } from '@orl/domain/session/useUser';
import { showDialog } from '@platform/dialogs';
import { buyerOf, InAppPurchase } from '@platform/purchases';
import { useCallback, useEffect, useMemo, useState } from 'react';

const hasCode = (error: unknown): error is { code: unknown } =>
  typeof error === 'object' && error !== null && 'code' in error;

/** A pack that the store still holds cannot be bought again, and is paid back after some days. */
async function finishPaid() {
  const held = await InAppPurchase.unfinished();
  const paid = held.filter(({ purchaseState }) => purchaseState === 'purchased');
  await Promise.all(paid.map((purchase) => InAppPurchase.finish(purchase)));
}

/** The packs that the store sells to the agent; nothing until it has answered. */
export function useCreditPacks(onBought: () => void) {
  const isTVPEnabled = useIsUnifiedAdProductEnabled();
  const { user } = useUser();
  const isCreditFlattening = user?.featureToggle?.isCreditFlattening;
  const offered = useMemo(
    () => iAPOptions({ isTVPEnabled, isCreditFlattening }),
    [isTVPEnabled, isCreditFlattening],
  );
  const [loads] = useState(() => new Newest());
  const [packs, setPacks] = useState<CreditPackOption[]>();
  const [hasFailed, setFailed] = useState(false);
  const [isBuying, setBuying] = useState(false);

  const load = useCallback(async () => {
    const isNewest = loads.begin();
    setFailed(false);
    await finishPaid().catch(() => {});
    try {
      const products = await InAppPurchase.requestProducts(offered.map(({ id }) => id));
      if (!isNewest()) return;
      setPacks(offered.filter(({ id }) => products.some((product) => product.id === id)));
    } catch {
      if (isNewest()) setFailed(true);
    }
  }, [loads, offered]);

  useEffect(() => {
    load();
  }, [load]);

  async function buy({ id }: CreditPackOption) {
    if (isBuying) return;
    setBuying(true);
    try {
      const purchase = await InAppPurchase.buyProduct(id, buyerOf(user?.id));
      const isPaid = purchase.purchaseState === 'purchased';
      // The store itself tells the operator of the payment. One that is not finished cannot be repeated.
      if (isPaid) await InAppPurchase.finish(purchase).catch(() => {});
      showDialog({
        title: t(isPaid ? 'credit_pack_bought_title' : 'credit_pack_pending_title'),
        message: t(isPaid ? 'credit_pack_bought_description' : 'credit_pack_pending_description'),
        buttons: [{ text: t('ok'), onPress: onBought }],
      });
    } catch (error) {
      if (hasCode(error) && error.code === 'user-cancelled') return;
      showDialog({ title: t('error_title_sorry'), message: t('credit_pack_failed') });
    } finally {
      setBuying(false);
    }
  }

  return { packs, hasFailed, isBuying, load, buy };
}

interface CreditPackOption {
  /** Of the product in the app store. */
  id: string;
  title: string;
  subtitle: string;
  /** In Malaysian ringgit. */
  price: number;
}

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
