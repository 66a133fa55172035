import { type ColorToken, Tessel } from '@tessel/theme';
import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Chip, type ChipProps } from './Chip';

const { color } = Tessel.create();
const label = 'Rent';

const show = (props: ChipProps) =>
  render(
    <Chip {...props}>
      <Chip.Text>{label}</Chip.Text>
    </Chip>,
  );

const inactive: ColorToken[] = [
  'fill/inactive/primary',
  'border/inactive/primary',
  'text/inactive/tertiary',
];

test.each<[ChipProps, ColorToken[]]>([
  [{}, ['fill/neutral/secondary', 'border/active/primary', 'text/active/primary']],
  [{ active: true }, ['fill/neutral/quaternary', 'border/active/tertiary', 'text/active/tertiary']],
  [{ disabled: true }, inactive],
  [{ active: true, disabled: true }, inactive],
  [
    { backgroundColor: 'surface' },
    ['fill/neutral/secondary', 'border/active/primary', 'text/active/primary'],
  ],
])('a chip with %j has the colours of its state', (props, tokens) => {
  show(props);
  const { backgroundColor, borderColor } = StyleSheet.flatten(
    screen.getByTestId('tessel-chip').props.style,
  );
  expect([
    backgroundColor,
    borderColor,
    StyleSheet.flatten(screen.getByText(label).props.style).color,
  ]).toEqual(tokens.map((token) => color(token)));
});

test('a chip tells whether it is chosen and takes presses unless disabled', async () => {
  const onPress = jest.fn();
  const { rerender } = show({ active: true, onPress });
  await userEvent.press(screen.getByRole('button', { name: label, selected: true }));
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(<Chip disabled onPress={onPress} />);
  await userEvent.press(screen.getByRole('button', { disabled: true, selected: false }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
