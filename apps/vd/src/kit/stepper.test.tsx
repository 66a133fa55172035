import { phone } from '@core/i18n/format';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { NumericStepper } from '@vd/kit/NumericStepper';
import { NumericTextInputStepper } from '@vd/kit/NumericTextInputStepper';
import { useState } from 'react';

const press = (direction: string) =>
  fireEvent.press(screen.getByTestId(`test-stepper-${direction}`));

test('steps within its bounds', () => {
  const onValueChange = jest.fn();
  const stepper = (value: number) => (
    <NumericStepper id="stepper" value={value} min={0} max={2} onValueChange={onValueChange} />
  );
  render(stepper(2));
  press('increase');
  press('decrease');
  screen.rerender(stepper(0));
  press('decrease');

  expect(onValueChange.mock.calls).toEqual([[1]]);
});

function Days() {
  const [value, setValue] = useState(4);
  return (
    <NumericTextInputStepper
      id="stepper"
      value={value}
      min={3}
      max={30}
      disabled={!Number.isInteger(value)}
      onValueChange={setValue}
    />
  );
}

test('a number is typed or stepped to, and can be mended when it is none', () => {
  render(<Days />);
  const input = screen.getByTestId('test-stepper');
  const type = (text: string) => {
    fireEvent.changeText(input, text);
    return input.props.value;
  };

  expect(['', '4.', '4.5', '4.5x', '45'].map(type)).toEqual(['', '4.', '4.5', '4.5', '45']);
  press('increase');
  press('decrease');
  expect(input).toHaveDisplayValue('30');
  press('decrease');
  expect(input).toHaveDisplayValue('29');
});

test('a comma typed on a phone that writes decimals so does not make tenths into days', () => {
  jest.replaceProperty(phone, 'locale', 'de');
  render(<Days />);
  const input = screen.getByTestId('test-stepper');
  fireEvent.changeText(input, '4,5');

  expect(input).toHaveDisplayValue('4.5');
  jest.restoreAllMocks();
});
