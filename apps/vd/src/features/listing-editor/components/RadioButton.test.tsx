/*
 * Runs both radio components through one table: what is shown as chosen at first, and which codes
 * come back when each option is pressed in turn.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import type { RadioButtonProps } from './RadioButton';
import { RadioButton } from './RadioButton';
import { RadioButtonGroup } from './RadioButtonGroup';

const options = [
  { code: 'S', description: 'Sale' },
  { code: 'R', description: 'Rent' },
  { code: 'B', description: 'Room', isDisabled: true },
];

// The side-by-side buttons skip the disabled Room, and skip everything when not editable. The
// group doesn't read `isDisabled`, so it answers with B too.
test.each<[typeof RadioButton, RadioButtonProps, chosen: string[], answers: string[]]>([
  [RadioButton, { value: 'S' }, ['Sale'], ['S', 'R']],
  [RadioButton, { value: 'R', isEditable: false }, ['Rent'], []],
  [RadioButtonGroup, { value: 'none of them' }, [], ['S', 'R', 'B']],
])('%p with %j has %j chosen and answers with %j', async (Choice, props, chosen, answers) => {
  const onValueChange = jest.fn();
  render(<Choice options={options} onValueChange={onValueChange} {...props} />);

  // The count and the names together show that exactly these are chosen.
  expect(
    screen.queryAllByRole('radio', { checked: true }).map(({ props }) => props.testID),
  ).toHaveLength(chosen.length);
  for (const name of chosen) expect(screen.getByRole('radio', { name })).toBeChecked();

  for (const { description } of options) await userEvent.press(screen.getByText(description));
  // Each call has one argument, so [['S'], ['R']] flattens to ['S', 'R'].
  expect(onValueChange.mock.calls.flat()).toEqual(answers);
});
