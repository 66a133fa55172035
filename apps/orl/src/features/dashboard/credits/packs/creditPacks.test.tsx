import { UserContext } from '@orl/shell/providers';
import { showDialog } from '@platform/dialogs';
import { InAppPurchase } from '@platform/purchases';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { CreditPacks } from './CreditPacks';
import { iAPOptions } from './iAPOptions';

jest.mock('@platform/dialogs');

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
  ['purchased', 'Thank you', 1],
  ['pending', 'Waiting for your payment', 0],
  [{ code: 'user-cancelled' }, undefined, 0],
  [{ code: 'network-error' }, 'Sorry', 0],
] as const)('a purchase that ends as %j says %s', async (outcome, title, finished) => {
  jest.restoreAllMocks();
  const say = jest.mocked(showDialog).mockReset();
  const finish = jest.spyOn(InAppPurchase, 'finish').mockResolvedValue();
  jest
    .spyOn(InAppPurchase, 'requestProducts')
    .mockImplementation(async ([id = '']) => [{ id, title: '', displayPrice: '' }]);
  const buy = jest.spyOn(InAppPurchase, 'buyProduct').mockImplementation(async () => {
    if (typeof outcome === 'string') return { ...purchase, purchaseState: outcome };
    throw outcome;
  });
  render(
    <UserContext value={{ user: { id: '1' } }}>
      <CreditPacks navigation={{ goBack() {} }} />
    </UserContext>,
  );

  const button = await screen.findByRole('button', { name: 'Buy 13 Featured Credits' });
  expect(screen.queryByText('20 Ad Credits')).toBeNull(); // which the store does not have
  fireEvent.press(button);
  fireEvent.press(button);
  await waitFor(() => expect(button).toBeEnabled());
  expect(buy).toHaveBeenCalledTimes(1);
  expect(finish).toHaveBeenCalledTimes(finished);
  expect(say.mock.calls[0]?.[0].title).toBe(title);
});
