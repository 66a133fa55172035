import { NavigationContext } from '@react-navigation/native';
import { act, screen, userEvent } from '@testing-library/react-native';
import { showInWizard } from '../../../kit/frame/testing/showInWizard';
import { openPosting } from '../testing/openPosting';
import { ConfirmPostingModal } from './ConfirmPostingModal';

const wizard = { isFocused: () => true, canGoBack: () => true, goBack: jest.fn() };
const onClose = jest.fn();

const show = (posting: Awaited<ReturnType<typeof openPosting>>, isPosting: boolean) =>
  showInWizard(
    posting,
    <NavigationContext value={{ getParent: () => wizard } as never}>
      <ConfirmPostingModal isVisible isPosting={isPosting} onConfirm={() => {}} onClose={onClose} />
    </NavigationContext>,
  );

test.each([
  [1, '1 Totavo credit'],
  [1200, '1,200 Totavo credits'],
])('before posting for %s the agent reads "%s"', async (cost, amount) => {
  const product = { brand: 'vd', currencyTypeCode: 'totavo_credit', cost } as const;
  await show(await openPosting({ creditType: 'totavo_credit', products: [product] }), false);

  expect(screen.getByText(`Do you want to post this listing for ${amount}?`)).toBeVisible();
});

test('who has waited long for an answer may leave the wizard, and nobody before', async () => {
  const posting = await openPosting({ products: [{ brand: 'vd' }] });
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  await show(posting, true);
  const { press } = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await press(screen.getByLabelText('Close'));
  expect(onClose).not.toHaveBeenCalled();

  act(() => jest.advanceTimersByTime(20_000));
  await press(screen.getByText('Leave'));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(wizard.goBack).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
