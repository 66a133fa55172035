import { NavigationContext } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { ListingsApi } from '../../../data/listings-wrapper/ListingsApi';
import { showInWizard } from '../../../kit/frame/testing/showInWizard';
import { openPosting } from '../testing/openPosting';
import { Preview } from './Preview';

test('who comes back with more credits is not called short any more', async () => {
  const posting = await openPosting({ hasBoth: false, products: [{ brand: 'vd' }], balance: 4 });
  const listeners: Record<string, () => void> = {};
  const addListener = (event: string, listen: () => void) => {
    listeners[event] = listen;
    return () => {};
  };
  const navigation = { isFocused: () => true, addListener, getParent: () => undefined };
  await showInWizard(
    posting,
    <NavigationContext value={navigation as never}>
      <Preview />
    </NavigationContext>,
  );
  expect(await screen.findByText('You do not have enough credits.')).toBeVisible();

  const balance = { brand: 'vd', currencyTypeCode: 'ad_credit', remaining: 5 } as const;
  posting.container.get(ListingsApi).getCreditSummary = async () => ({ data: [balance] });
  await act(async () => {
    listeners.blur?.();
    listeners.focus?.();
  });
  expect(await screen.findByText('5 ad credits')).toBeVisible();
  expect(screen.queryByText('You do not have enough credits.')).toBeNull();
});
