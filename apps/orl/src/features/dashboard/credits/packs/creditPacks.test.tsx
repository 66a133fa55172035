/*
 * Tests the purchase of credit packs from the choice of packs to the credits in the sandbox
 * account. openStore replaces the app store with one that remembers unfinished purchases, and
 * packsFor renders the screen inside the providers it needs. The tests then compare three things:
 * the notices told, the featured credits of the contract, and the number of purchases the store
 * still holds. They also cover recovery after a failed request and answers that arrive out of
 * order.
 */
import { notices } from '@core/notices/tell';
import { CreditPurchasesProvider } from '@orl/domain/credits/CreditPurchasesProvider';
import type { GraphqlClient } from '@orl/domain/graphql/GraphqlClient';
import { GraphqlProvider } from '@orl/domain/graphql/GraphqlProvider';
import { UserContext } from '@orl/domain/session/useUser';
import { newClient, sandbox, signIn } from '@orl/testing/sandbox';
import { InAppPurchase, type StorePurchase } from '@platform/purchases';
import { deviceStorage } from '@platform/storage';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { contractOf } from '../../../../../../../sandbox/data/orlenta/dashboard';
import { CreditPacks } from './CreditPacks';
import { iAPOptions } from './useCreditPacks';

const Stack = createNativeStackNavigator();
/**
 * Reads client at the time of the call, so it can only be used once beforeEach has run; renders
 * within one test share that client.
 */
const packsFor = (featureToggle = {}) => (
  <UserContext value={{ user: { id: '1', featureToggle } }}>
    <GraphqlProvider value={client}>
      <CreditPurchasesProvider>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="CreditPacks" component={CreditPacks} />
          </Stack.Navigator>
        </NavigationContainer>
      </CreditPurchasesProvider>
    </GraphqlProvider>
  </UserContext>
);

let client: GraphqlClient;
beforeEach(() => {
  client = newClient();
});

// The first case has both switches on and shows that isTVPEnabled takes precedence. The ids are
// compared in order, and their internal part depends on Application.isInternal being true under
// test.
test.each([
  [{ isTVPEnabled: true, isCreditFlattening: true }, ['totavocredits']],
  [{ isCreditFlattening: true }, ['adcredits']],
  [{}, ['featurecredits', 'adcredits']],
])('with %j the agent can buy %j', (switches, packs) => {
  expect(iAPOptions(switches).map(({ id }) => id)).toEqual(
    packs.map((pack) => `asia.qlx.ios.apps.malaysia.pro.internal.${pack}`),
  );
});

/** An app store, as it is in the memory of a phone. */
function openStore(outcome: 'purchased' | 'pending' | { code: string }) {
  // Stands for the unfinished purchases of the store: buyProduct puts one in, and finish takes it
  // out by its id.
  let held: StorePurchase[] = [];
  jest.spyOn(InAppPurchase, 'unfinished').mockImplementation(async () => held);
  jest.spyOn(InAppPurchase, 'finish').mockImplementation(async ({ id }) => {
    held = held.filter((purchase) => purchase.id !== id);
  });
  // Answers for the first requested id alone, so of the two packs offered by default only Featured
  // Credits are on sale.
  jest
    .spyOn(InAppPurchase, 'requestProducts')
    .mockImplementation(async ([id = '']) => [{ id, title: '', displayPrice: '' }]);
  const buy = jest
    .spyOn(InAppPurchase, 'buyProduct')
    .mockImplementation(async (productId, buyer) => {
      // An object is thrown as the store's error before anything is held. A pending purchase, by
      // contrast, is held just like a completed one.
      if (typeof outcome === 'object') throw outcome;
      const purchase = { id: '7', productId, buyer, purchaseToken: '7', purchaseState: outcome };
      held = [purchase];
      return purchase;
    });
  // A function rather than a number, because the tests need the count at the moment they ask.
  return { buy, held: () => held.length };
}

const featuredCredits = () =>
  contractOf(sandbox.world)
    .products.find(({ type }) => type === 'credit')
    ?.available.reduce((sum, { total }) => sum + total, 0);
const said = () => notices.map(({ text }) => text);

// Each case lists the outcome, the notices, the featured credits afterwards and the purchases
// still held. The account starts with 12, so a completed purchase of 13 gives 25, while a pending
// one leaves 12 and stays with the store.
test.each([
  ['purchased', ['Your new credits have been added to your account.'], 25, 0],
  ['pending', ['waiting for your payment'], 12, 1],
  [{ code: 'deferred-payment' }, ['waiting for your payment'], 12, 0],
  [{ code: 'user-cancelled' }, [], 12, 0],
  [{ code: 'network-error' }, ['could not complete'], 12, 0],
] as const)('a purchase that ends as %j says %j', async (outcome, texts, credits, left) => {
  const store = openStore(outcome);
  await signIn();
  render(packsFor());

  const button = await screen.findByRole('button', { name: 'Buy 13 Featured Credits' });
  expect(screen.queryByText('20 Ad Credits')).toBeNull(); // which the store does not have
  // Pressed twice on purpose: the calls checked below must contain a single purchase.
  fireEvent.press(button);
  fireEvent.press(button);
  await waitFor(() => expect(said()).toEqual(texts.map((text) => expect.stringContaining(text))));
  await waitFor(() => expect(button).toBeEnabled());

  expect(store.buy.mock.calls).toEqual([
    [expect.stringMatching(/featurecredits$/), '00000000-0000-4000-8000-000000000001'],
  ]);
  expect([featuredCredits(), store.held()]).toEqual([credits, left]);
});

test('what was paid for while the service was down is credited once, when it is back', async () => {
  const store = openStore('purchased');
  await signIn();
  // The payment goes through, but the request that credits it fails: the credits stay at 12 and
  // the store keeps the purchase.
  sandbox.faults.order({ request: 'creditStorePurchase', status: 503 });
  const first = render(packsFor());
  fireEvent.press(await screen.findByRole('button', { name: 'Buy 13 Featured Credits' }));
  await waitFor(() => expect(said()).toEqual([expect.stringMatching(/You have paid/)]));
  expect([featuredCredits(), store.held()]).toEqual([12, 1]);

  // The app is installed anew, and after the next attempt it ends before the store has heard.
  first.unmount();
  // With the storage emptied, the recovery has to rest on what the store holds and not on a record
  // kept by the app.
  await deviceStorage.clear();
  await signIn();
  // Fails one time only. The service has credited the purchase by then, which is why 25 credits
  // and one held purchase are expected together.
  jest.mocked(InAppPurchase.finish).mockRejectedValueOnce(new Error());
  const second = render(packsFor());
  await waitFor(() => expect(featuredCredits()).toBe(25));
  expect(store.held()).toBe(1);
  second.unmount();

  // The third start meets the same purchase again. Now it is finished, and the credits stay at 25
  // instead of rising to 38.
  render(packsFor());
  await waitFor(() => expect(store.held()).toBe(0));
  expect(featuredCredits()).toBe(25);
});

test('a late answer does not bring back packs that the agent cannot use', async () => {
  jest.spyOn(InAppPurchase, 'unfinished').mockResolvedValue([]);
  // Collects the resolvers, so that the test decides when and in which order the store answers.
  const answers: (() => void)[] = [];
  jest.spyOn(InAppPurchase, 'requestProducts').mockImplementation((ids) => {
    const products = ids.map((id) => ({ id, title: '', displayPrice: '' }));
    return new Promise((resolve) => answers.push(() => resolve(products)));
  });
  const { rerender } = render(packsFor());
  await waitFor(() => expect(answers).toHaveLength(1));
  // The switch changes the offered packs, which starts a second load while the first is still
  // open.
  rerender(packsFor({ isUnifiedAdProductAppEnabled: true }));
  await waitFor(() => expect(answers).toHaveLength(2));

  // Reversed, so the newer request is answered first. Without the isNewest check in load, the
  // older answer would then overwrite the Totavo pack.
  await act(async () => {
    for (const answer of [...answers].reverse()) answer();
  });

  expect(screen.getByText('100 Totavo Credits')).toBeVisible();
  expect(screen.queryByText('20 Ad Credits')).toBeNull();
});
