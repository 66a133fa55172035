import { UserContext } from '@orl/domain/session/useUser';
import { showDialog } from '@platform/dialogs';
import { InAppPurchase } from '@platform/purchases';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { CreditPacks } from './CreditPacks';
import { iAPOptions } from './useCreditPacks';

jest.mock('@platform/dialogs');

const Stack = createNativeStackNavigator();
const packsFor = (featureToggle = {}) => (
  <UserContext value={{ user: { id: '1', featureToggle } }}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="CreditPacks" component={CreditPacks} />
      </Stack.Navigator>
    </NavigationContainer>
  </UserContext>
);

test.each([
  [{ isTVPEnabled: true, isCreditFlattening: true }, ['totavocredits']],
  [{ isCreditFlattening: true }, ['adcredits']],
  [{}, ['featurecredits', 'adcredits']],
])('with %j the agent can buy %j', (switches, packs) => {
  expect(iAPOptions(switches).map(({ id }) => id)).toEqual(
    packs.map((pack) => `asia.qlx.ios.apps.malaysia.pro.internal.${pack}`),
  );
});

const purchase = { id: '7', productId: 'p', purchaseToken: '7' };

test.each([
  ['purchased', 'Thank you', ['7']],
  ['pending', 'Waiting for your payment', []],
  [{ code: 'user-cancelled' }, undefined, []],
  [{ code: 'network-error' }, 'Sorry', []],
] as const)('a purchase that ends as %j says %s', async (outcome, title, finished) => {
  jest.restoreAllMocks();
  const say = jest.mocked(showDialog).mockReset();
  const finish = jest.spyOn(InAppPurchase, 'finish').mockResolvedValue();
  jest.spyOn(InAppPurchase, 'unfinished').mockResolvedValue([
    { ...purchase, id: 'paid before', purchaseState: 'purchased' },
    { ...purchase, id: 'not paid yet', purchaseState: 'pending' },
  ]);
  jest
    .spyOn(InAppPurchase, 'requestProducts')
    .mockImplementation(async ([id = '']) => [{ id, title: '', displayPrice: '' }]);
  const buy = jest.spyOn(InAppPurchase, 'buyProduct').mockImplementation(async () => {
    if (typeof outcome === 'string') return { ...purchase, purchaseState: outcome };
    throw outcome;
  });
  render(packsFor());

  const button = await screen.findByRole('button', { name: 'Buy 13 Featured Credits' });
  expect(screen.queryByText('20 Ad Credits')).toBeNull(); // which the store does not have
  fireEvent.press(button);
  fireEvent.press(button);
  await waitFor(() => expect(button).toBeEnabled());
  expect(buy.mock.calls).toEqual([
    [expect.stringMatching(/featurecredits$/), '00000000-0000-4000-8000-000000000001'],
  ]);
  expect(finish.mock.calls.map(([{ id }]) => id)).toEqual(['paid before', ...finished]);
  expect(say.mock.calls[0]?.[0].title).toBe(title);
});

test('a late answer does not bring back packs that the agent cannot use', async () => {
  jest.restoreAllMocks();
  jest.spyOn(InAppPurchase, 'unfinished').mockResolvedValue([]);
  const answers: (() => void)[] = [];
  jest.spyOn(InAppPurchase, 'requestProducts').mockImplementation((ids) => {
    const products = ids.map((id) => ({ id, title: '', displayPrice: '' }));
    return new Promise((resolve) => answers.push(() => resolve(products)));
  });
  const { rerender } = render(packsFor());
  await waitFor(() => expect(answers).toHaveLength(1));
  rerender(packsFor({ isUnifiedAdProductAppEnabled: true }));
  await waitFor(() => expect(answers).toHaveLength(2));

  await act(async () => {
    for (const answer of [...answers].reverse()) answer();
  });

  expect(screen.getByText('100 Totavo Credits')).toBeVisible();
  expect(screen.queryByText('20 Ad Credits')).toBeNull();
});
