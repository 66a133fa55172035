import { screen } from '@testing-library/react-native';
import { showInWizard } from '../../../kit/frame/testing/showInWizard';
import { platformPostingOptionsAtom } from '../offerings/platformPostingOptionsAtom';
import { openPosting } from '../testing/openPosting';
import { PlatformOption } from './PlatformOption';

test('a portal that the agent cannot pay says so', async () => {
  const products = [{ brand: 'vd' as const, cost: 5 }];
  const posting = await openPosting({ products, balance: 4 });
  const [option] = posting.store.get(platformPostingOptionsAtom);
  if (option) await showInWizard(posting, <PlatformOption option={option} />);

  expect(screen.getByRole('checkbox', { name: 'Vandelo' })).toBeDisabled();
  expect(screen.getByText('You do not have enough credits.')).toBeVisible();
});
