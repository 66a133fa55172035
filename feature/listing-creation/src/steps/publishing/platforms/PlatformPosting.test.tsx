import { NavigationContext } from '@react-navigation/native';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, View } from 'react-native';
import { DenialReasonType } from '../../../data/listings-wrapper/codes';
import { showInWizard } from '../../../kit/frame/testing/showInWizard';
import { openPosting } from '../testing/openPosting';
import { PlatformPosting } from './PlatformPosting';

async function show(situation: Parameters<typeof openPosting>[0]) {
  const navigation = { isFocused: () => true, addListener: () => () => {} };
  await showInWizard(
    await openPosting(situation),
    <NavigationContext value={navigation as never}>
      <PlatformPosting />
    </NavigationContext>,
  );
}

test.each([true, false])(
  'the price follows the choice of portals, with unified products: %s',
  async (isUnified) => {
    await show({
      isUnified,
      status: 'ACT',
      products: [{ brand: 'vd', listingStatusCode: 'ACT' }, { brand: 'orl' }],
      reposts: [{ brand: 'vd', cost: 3 }],
    });
    // On the card of Orlenta, and in the review.
    expect(screen.getAllByText('5 ad credits')).toHaveLength(2);

    await userEvent.press(screen.getByRole('checkbox', { name: 'Orlenta' }));
    expect(screen.getAllByText('5 ad credits')).toHaveLength(1);
    // What is only changed costs nothing.
    expect(screen.queryByText('You pay')).toBeNull();
  },
);

test('a suspended listing, which can only be saved, has no price', async () => {
  await show({ status: 'SUSP', products: [{ brand: 'vd', listingStatusCode: 'SUSP' }] });
  expect(screen.getByText('Status')).toBeVisible();
  expect(screen.queryByText('You pay')).toBeNull();
});

test('"Next" leads to what is in the way', async () => {
  jest.spyOn(View.prototype, 'measureLayout').mockImplementation((_, done) => done(0, 700, 0, 0));
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  const products = [{ brand: 'vd' as const, currencyTypeCode: 'totavo_credit' }];
  await show({ creditType: 'totavo_credit', products, balance: 4 });
  expect(screen.getByText('You do not have enough credits.')).toBeVisible();

  await userEvent.press(screen.getByText('Next'));
  await waitFor(() => expect(lead).toHaveBeenCalledTimes(1));
});

test.each([true, false])(
  'who can pay for no portal reads what to do after "Next", with unified products: %s',
  async (isUnified) => {
    // Without unified products only the service tells.
    const denialReasons = isUnified ? [] : [DenialReasonType.InsufficientBalance];
    const denial = { canConsume: isUnified, denialReasons };
    const products = (['vd', 'orl'] as const).map((brand) => ({ brand, ...denial }));
    await show({ isUnified, products, balance: 4 });
    expect(screen.queryByText(/^Top up your credits/)).toBeNull();

    await userEvent.press(screen.getByText('Next'));
    expect(screen.getByText(/^Top up your credits/)).toBeVisible();
  },
);
