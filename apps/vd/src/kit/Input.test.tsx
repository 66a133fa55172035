import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { InputHandle } from '@vd/kit/Input';
import { Input } from '@vd/kit/Input';
import { createRef } from 'react';
import { Text } from 'react-native';

test('shows and hides a password', () => {
  render(<Input label="Password" secureTextEntry />);
  const input = screen.getByLabelText('Password');
  expect(input).toHaveProp('secureTextEntry', true);

  fireEvent.press(screen.getByRole('button'));
  expect(input).toHaveProp('secureTextEntry', false);
  fireEvent.press(screen.getByRole('button'));
  expect(input).toHaveProp('secureTextEntry', true);
});

test('stands without an eye, or with what the caller puts in its place', () => {
  render(<Input label="Email" error="Unknown" />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByRole('alert')).toHaveTextContent('Unknown');

  screen.rerender(
    <Input
      label="Email"
      error="Unknown"
      showError={false}
      secureTextEntry
      renderRightAccessory={() => <Text>kg</Text>}
    />,
  );
  expect(screen.getByText('kg')).toBeVisible();
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.queryByRole('alert')).toBeNull();
});

test('keeps its own text only when it is given none', () => {
  const handle = createRef<InputHandle>();
  const onChangeText = jest.fn();
  render(<Input ref={handle} label="Note" onChangeText={onChangeText} />);
  const input = screen.getByLabelText('Note');

  fireEvent.changeText(input, 'Near the park');
  expect(onChangeText).toHaveBeenCalledWith('Near the park');
  expect(handle.current?.value()).toBe('Near the park');
  act(() => handle.current?.setValue('Sold'));
  expect(input).toHaveDisplayValue('Sold');

  screen.rerender(<Input ref={handle} label="Note" value="12" />);
  fireEvent.changeText(input, '12a');
  expect(input).toHaveDisplayValue('12');
});
