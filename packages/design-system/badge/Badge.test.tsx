import { BubbleMessageAnnotationExclamationMarkAlertTooltipOutline } from '@tessel/icons';
import { type ColorToken, Tessel } from '@tessel/theme';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Pressable, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Badge, type BadgeProps } from './Badge';
import { BadgeCount } from './BadgeCount';
import { BadgeSmall, type BadgeSmallProps } from './BadgeSmall';

const { color } = Tessel.create();
const label = ' New ';
const styleOf = ({ props }: { props: { style?: object } }): ViewStyle & TextStyle =>
  StyleSheet.flatten(props.style);
const box = () => styleOf(screen.getByTestId('tessel-badge'));

/** Fill, border and text as shown; "none" for what is not drawn. */
const look = () => [
  box().backgroundColor ?? 'none',
  box().borderWidth ? box().borderColor : 'none',
  styleOf(screen.getByText('New')).color,
];
const colors = (tokens: (ColorToken | 'none' | 'transparent')[]) =>
  tokens.map((token) => (token === 'none' || token === 'transparent' ? token : color(token)));

test.each<[BadgeProps, (ColorToken | 'none')[]]>([
  [{}, ['fill/neutral/primary', 'border/active/primary', 'text/active/secondary']],
  [{ color: 'teal' }, ['fill/brand/teal', 'border/brand/teal', 'text/active/tertiary']],
  [{ color: 'teal', type: 'secondary' }, ['none', 'border/brand/teal', 'text/brand/teal']],
  [{ color: 'red', type: 'secondary' }, ['none', 'border/error/tertiary', 'text/error/primary']],
  [
    { color: 'green', inactivated: true },
    ['fill/inactive/primary', 'border/inactive/primary', 'text/inactive/primary'],
  ],
  [
    { backgroundColor: 'fill/success/primary', borderWidth: 0 },
    ['fill/success/primary', 'none', 'text/active/secondary'],
  ],
])('a badge with %j has the colours of its type, colour and state', (props, tokens) => {
  render(
    <Badge {...props}>
      <Badge.Text>{label}</Badge.Text>
    </Badge>,
  );
  expect(look()).toEqual(colors(tokens));
});

test.each<[BadgeSmallProps, (ColorToken | 'none' | 'transparent')[]]>([
  [{}, ['fill/neutral/tertiary', 'none', 'text/active/secondary']],
  [{ color: 'lightRed' }, ['fill/active/secondary', 'none', 'text/error/tertiary']],
  [{ color: 'lightTeal' }, ['fill/brand/lightteal', 'none', 'text/inactive/primary']],
  [
    { color: 'green', type: 'secondary' },
    ['none', 'border/success/tertiary', 'text/success/tertiary'],
  ],
  [{ color: 'lightGreen', type: 'secondary' }, ['none', 'transparent', 'text/success/tertiary']],
  [
    { type: 'secondary', inactivated: true },
    ['none', 'border/inactive/primary', 'text/inactive/primary'],
  ],
])('a small badge with %j has the colours of its type, colour and state', (props, tokens) => {
  render(
    <BadgeSmall {...props}>
      <BadgeSmall.Text>{label}</BadgeSmall.Text>
    </BadgeSmall>,
  );
  expect(look()).toEqual(colors(tokens));
  // The border is taken out of the padding.
  const { borderWidth = 0, paddingHorizontal, paddingVertical } = box();
  expect([paddingHorizontal, paddingVertical]).toEqual([
    8 - Number(borderWidth),
    4 - Number(borderWidth),
  ]);
});

test.each([
  [0, '0'],
  [99, '99'],
  [100, '99+'],
])('a count of %d reads %s', (count, text) => {
  render(<BadgeCount count={count} />);
  expect(screen.getByTestId('tessel-badge')).toHaveTextContent(text);
});

test('a badge leaves a press to its row unless it takes presses itself', async () => {
  const [onRow, onBadge] = [jest.fn(), jest.fn()];
  const row = (onPress?: () => void) => (
    <Pressable onPress={onRow}>
      <Badge onPress={onPress}>
        <Badge.Icon>
          <BubbleMessageAnnotationExclamationMarkAlertTooltipOutline testID="icon" />
        </Badge.Icon>
      </Badge>
    </Pressable>
  );
  const { rerender } = render(row());
  await userEvent.press(screen.getByTestId('icon'));
  expect(onRow).toHaveBeenCalledTimes(1);

  rerender(row(onBadge));
  await userEvent.press(screen.getByTestId('icon'));
  expect(onRow).toHaveBeenCalledTimes(1);
  expect(onBadge).toHaveBeenCalledTimes(1);
});
