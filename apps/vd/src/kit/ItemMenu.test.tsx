import { fireEvent, render, screen } from '@testing-library/react-native';
import { ItemMenu } from '@vd/kit/ItemMenu';

const row = { id: 'row', title: 'Wallet', tag: 'New', subDescription: 'Empty' };

test.each([
  [{ showNextIndicator: true }, ['Empty', 'arrow']],
  [{ showNextIndicator: true, subDescription: '' }, ['arrow']],
  [{ showNextIndicator: true, disabled: true }, []],
  [{ showTag: true }, ['New']],
])('a row with %j shows %j and takes presses unless disabled', (props, shown) => {
  const onPress = jest.fn();
  render(<ItemMenu {...row} {...props} onPress={onPress} />);

  const parts = {
    Empty: screen.queryByText('Empty'),
    arrow: screen.queryByTestId('test-row-arrow-icon', { includeHiddenElements: true }),
    New: screen.queryByText('New'),
  };
  expect(Object.entries(parts).flatMap(([name, part]) => (part ? name : []))).toEqual(shown);

  fireEvent.press(screen.getByText('Wallet'));
  expect(onPress).toHaveBeenCalledTimes('disabled' in props ? 0 : 1);
});
