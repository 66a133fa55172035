import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { openWizard } from '../../kit/frame/testing/openWizard';
import { showInWizard } from '../../kit/frame/testing/showInWizard';
import { Header } from './Header';

const layout = (width: number) => ({ nativeEvent: { layout: { width } } });

function viewAround({ parent }: ReactTestInstance): ReactTestInstance {
  if (!parent) throw new Error('Nothing lies around it.');
  return String(parent.type) === 'View' ? parent : viewAround(parent);
}

test.each([
  ['that fits', 200, 28],
  ['that is a little too wide', 280, 20],
  ['that would become too small to read', 2000, 12],
])('a name %s is written as large as it can be', async (_, width, fontSize) => {
  const wizard = await openWizard({ projectName: 'Subang Parkhomes' });
  await showInWizard(
    wizard,
    <NavigationContext value={{ isFocused: () => true } as never}>
      <Header isOnFirstScreen={false} />
    </NavigationContext>,
  );
  const name = await screen.findByRole('heading', { name: 'Subang Parkhomes' });
  await act(async () => {
    fireEvent(name, 'layout', layout(width));
    fireEvent(viewAround(name), 'layout', layout(200));
  });
  expect(screen.getByRole('heading')).toHaveStyle({ fontSize, maxWidth: 200 });
});
