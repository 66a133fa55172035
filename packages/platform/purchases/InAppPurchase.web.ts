import { showDialog } from '@platform/dialogs';
import { buildSettings } from '@platform/settings';
import type { StorePurchase } from './InAppPurchase';

const prices = { sg: 'S$ 100.00', my: 'RM 100.00', th: '฿100.00' };

let unfinished: StorePurchase[] = [];

/** A browser has no app store: a dialog stands in for the store's own. */
export const InAppPurchase: typeof import('./InAppPurchase').InAppPurchase = {
  requestProducts: async (ids) =>
    ids.map((id) => ({ id, title: id, displayPrice: prices[buildSettings.COUNTRY] })),

  buyProduct: (productId, buyer) =>
    new Promise((resolve, reject) => {
      const cancel = () =>
        reject(Object.assign(new Error('Cancelled'), { code: 'user-cancelled' }));
      const buy = () => {
        const id = crypto.randomUUID();
        const paid = { purchaseState: 'purchased', purchaseToken: id } as const;
        const purchase = { id, productId, buyer, ...paid };
        unfinished.push(purchase);
        resolve(purchase);
      };
      showDialog({
        title: 'App store',
        message: productId,
        buttons: [
          { text: 'Cancel', onPress: cancel },
          { text: 'Buy', onPress: buy },
        ],
      });
    }),

  unfinished: async () => unfinished,

  async finish({ id }) {
    unfinished = unfinished.filter((purchase) => purchase.id !== id);
  },
};
