import { screen } from '@testing-library/react-native';
import { showInWizard } from '../../../kit/frame/testing/showInWizard';
import { openPosting } from '../testing/openPosting';
import { ConfirmPostingModal } from './ConfirmPostingModal';

test.each([
  [1, '1 Totavo credit'],
  [1200, '1,200 Totavo credits'],
])('before posting for %s the agent reads "%s"', async (cost, amount) => {
  const product = { brand: 'vd', currencyTypeCode: 'totavo_credit', cost } as const;
  const posting = await openPosting({ creditType: 'totavo_credit', products: [product] });
  const ignore = () => {};
  await showInWizard(
    posting,
    <ConfirmPostingModal isVisible isPosting={false} onConfirm={ignore} onClose={ignore} />,
  );

  expect(screen.getByText(`Do you want to post this listing for ${amount}?`)).toBeVisible();
});
