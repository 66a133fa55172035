import { json, query } from '../../checks';
import { creditsOf } from '../../data/credits';
import type { Routes } from '../../World';

interface Purchase {
  region: string;
  transactionId: string;
  productId: string;
  purchaseToken: string;
}

/** How many packs of 100 ad credits an agent can buy in the app. */
const limit = 10;

export const routes: Routes = (app, world) => {
  /** By the transaction of the app store: what is sent again is credited once. */
  const orders = new Map<string, { invoiceId: string; status: 'COMPLETED' }>();

  app.get('/v1/agent/adCreditOrders/limit', (c) => {
    query(c, 'region');
    return c.json({ isLimitReached: orders.size >= limit });
  });

  app.post('/v1/agent/adCreditOrders', async (c) => {
    const { transactionId } = await json<Purchase>(
      c,
      'region',
      'transactionId',
      'productId',
      'purchaseToken',
    );
    const order = orders.get(transactionId) ?? {
      invoiceId: `INV${1001 + orders.size}`,
      status: 'COMPLETED',
    };
    if (!orders.has(transactionId)) creditsOf(world).ad += 100;
    orders.set(transactionId, order);
    return c.json(order);
  });
};
