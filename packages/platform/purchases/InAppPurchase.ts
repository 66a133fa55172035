import type { Product, Purchase } from 'expo-iap';

export type StoreProduct = Pick<Product, 'id' | 'title' | 'displayPrice'>;

/** "pending": the store still waits for the money, and tells later. */
export type StorePurchase = Pick<Purchase, 'id' | 'productId' | 'purchaseState' | 'purchaseToken'>;

type Library = typeof import('expo-iap');

let connected: Promise<Library> | undefined;

function store() {
  connected ??= connect().catch((error) => {
    connected = undefined;
    throw error;
  });
  return connected;
}

async function connect() {
  const library: Library = require('expo-iap');
  await library.initConnection();
  return library;
}

/** Purchases through the phone's app store. All products are used up and can be bought again. */
export const InAppPurchase = {
  /** What the store offers of these; products that it does not know are left out. */
  async requestProducts(ids: string[]): Promise<StoreProduct[]> {
    const { fetchProducts } = await store();
    return (await fetchProducts({ skus: ids, type: 'in-app' })) ?? [];
  },

  /** Resolves once the agent has paid; fails with the code "user-cancelled" when they turn back. */
  async buyProduct(id: string): Promise<StorePurchase> {
    const { purchaseErrorListener, purchaseUpdatedListener, requestPurchase } = await store();
    const listeners: { remove(): void }[] = [];
    try {
      return await new Promise<StorePurchase>((resolve, reject) => {
        listeners.push(
          purchaseUpdatedListener((purchase) => {
            if (purchase.productId === id) resolve(purchase);
          }),
          purchaseErrorListener(reject),
        );
        const request = { apple: { sku: id }, google: { skus: [id] } };
        requestPurchase({ request, type: 'in-app' }).catch(reject);
      });
    } finally {
      for (const listener of listeners) listener.remove();
    }
  },

  /** Paid for, but not yet finished: what the app did not get to credit before it ended. */
  async unfinished(): Promise<StorePurchase[]> {
    return (await store()).getAvailablePurchases();
  },

  /** To be called when the credits are on the account; until then the store keeps the purchase. */
  async finish({ id }: Pick<StorePurchase, 'id'>) {
    const { finishTransaction, getAvailablePurchases } = await store();
    const purchase = (await getAvailablePurchases()).find((held) => held.id === id);
    if (purchase) await finishTransaction({ purchase, isConsumable: true });
  },
};
