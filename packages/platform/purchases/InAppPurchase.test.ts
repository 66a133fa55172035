import { InAppPurchase } from './InAppPurchase';

type Listener = (event: object) => void;

const mockListeners = { paid: new Set<Listener>(), failed: new Set<Listener>() };
const mockListen = (listeners: Set<Listener>) => (listener: Listener) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
};
jest.mock('expo-iap', () => ({
  initConnection: async () => true,
  requestPurchase: async () => null,
  purchaseUpdatedListener: mockListen(mockListeners.paid),
  purchaseErrorListener: mockListen(mockListeners.failed),
}));

const asked = () => new Promise((resolve) => setTimeout(resolve, 0));
const tell = (listeners: Set<Listener>, event: object) => {
  for (const listener of listeners) listener(event);
};

test('buys the product asked for, whatever else the store reports meanwhile', async () => {
  const bought = InAppPurchase.buyProduct('credits.100');
  await asked();
  tell(mockListeners.paid, { productId: 'an older purchase' });
  tell(mockListeners.paid, { productId: 'credits.100', id: '7' });

  await expect(bought).resolves.toMatchObject({ id: '7' });
  expect(mockListeners.paid.size + mockListeners.failed.size).toBe(0);
});

test('an agent who turns back has bought nothing', async () => {
  const bought = InAppPurchase.buyProduct('credits.100');
  await asked();
  tell(mockListeners.failed, { code: 'user-cancelled' });

  await expect(bought).rejects.toMatchObject({ code: 'user-cancelled' });
  expect(mockListeners.paid.size + mockListeners.failed.size).toBe(0);
});
