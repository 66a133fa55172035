import { NavigationContext } from '@react-navigation/native';
import { screen, userEvent } from '@testing-library/react-native';
import { showInWizard } from '../../../kit/frame/testing/showInWizard';
import { openPosting } from '../testing/openPosting';
import { PlatformPosting } from './PlatformPosting';

test.each([true, false])(
  'the price follows the choice of portals, with unified products: %s',
  async (isUnified) => {
    const posting = await openPosting({
      isUnified,
      status: 'ACT',
      products: [{ brand: 'vd', listingStatusCode: 'ACT' }, { brand: 'orl' }],
      reposts: [{ brand: 'vd', cost: 3 }],
    });
    const navigation = { isFocused: () => true, addListener: () => () => {} };
    await showInWizard(
      posting,
      <NavigationContext value={navigation as never}>
        <PlatformPosting />
      </NavigationContext>,
    );
    // On the card of Orlenta, and in the review.
    expect(screen.getAllByText('5 ad credits')).toHaveLength(2);

    await userEvent.press(screen.getByRole('checkbox', { name: 'Orlenta' }));
    expect(screen.getAllByText('5 ad credits')).toHaveLength(1);
    // What is only changed costs nothing.
    expect(screen.queryByText('You pay')).toBeNull();
  },
);
