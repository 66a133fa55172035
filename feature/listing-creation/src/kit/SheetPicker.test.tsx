import { render, screen, userEvent } from '@testing-library/react-native';
import { SheetPicker } from './SheetPicker';

const picker = {
  title: 'Tenure',
  placeholder: 'Select an option',
  testID: 'test-tenure',
  options: [
    { value: 'F', label: 'Freehold' },
    { value: 'L', label: 'Leasehold' },
  ],
};

test('the agent picks one of the options, and the list closes', async () => {
  const user = userEvent.setup();
  const onChange = jest.fn();
  render(<SheetPicker {...picker} value="F" onChange={onChange} />);

  await user.press(screen.getByRole('button', { name: 'Tenure, Freehold' }));
  expect(screen.getByTestId('test-tenure-option-F')).toBeChecked();
  await user.press(screen.getByTestId('test-tenure-option-L'));

  expect(onChange.mock.calls).toEqual([['L']]);
  expect(screen.queryByTestId('test-tenure-option-F')).toBeNull();
});

test('a picker that cannot be used stays closed', async () => {
  render(<SheetPicker {...picker} disabled onChange={jest.fn()} />);
  await userEvent.press(screen.getByText('Select an option'));
  expect(screen.queryByTestId('test-tenure-option-F')).toBeNull();
});
