import { PlusAddSmallOutline } from '@tessel/icons';
import { type ColorToken, Tessel } from '@tessel/theme';
import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { Button, type ButtonProps } from './Button';
import { IconButton } from './IconButton';
import { RoundButton } from './RoundButton';

const { color } = Tessel.create();
const styleOf = ({ props }: { props: { style?: object } }): ViewStyle & TextStyle =>
  StyleSheet.flatten(props.style);
const save = 'Save';
const disabledColors: ColorToken[] = [
  'fill/inactive/primary',
  'border/active/secondary',
  'text/inactive/primary',
];

test.each<[ButtonProps, (ColorToken | 'none')[], isRaised: boolean]>([
  [{}, ['fill/active/primary', 'border/active/quaternary', 'text/static/primary'], true],
  [{ type: 'secondary' }, ['none', 'border/active/tertiary', 'text/active/primary'], false],
  [{ type: 'link' }, ['none', 'none', 'text/active/primary'], false],
  [{ disabled: true }, disabledColors, false],
  [{ type: 'secondary', disabled: true }, ['none', ...disabledColors.slice(1)], false],
  // A disabled button hides that it loads.
  [{ disabled: true, loading: true }, disabledColors, false],
])('a button with %j has the colours of its type and state', (props, tokens, isRaised) => {
  render(
    <Button {...props}>
      <Button.Text>{save}</Button.Text>
    </Button>,
  );
  const { backgroundColor, borderColor, boxShadow } = styleOf(screen.getByTestId('tessel-button'));
  expect([backgroundColor, borderColor, styleOf(screen.getByText(save)).color]).toEqual(
    tokens.map((token, index) =>
      token === 'none' ? [undefined, 'transparent'][index] : color(token),
    ),
  );
  expect(Boolean(boxShadow)).toBe(isRaised);
});

test('a busy button shows only a spinner and takes no press until it is done', async () => {
  const onPress = jest.fn();
  const button = (loading: boolean) => (
    <>
      <Button onPress={onPress} loading={loading}>
        <Button.Text>{save}</Button.Text>
      </Button>
      <RoundButton testID="round" onPress={onPress} loading={loading}>
        <PlusAddSmallOutline />
      </RoundButton>
    </>
  );
  const { rerender } = render(button(true));
  expect(screen.queryByText(save)).toBeNull();
  expect(screen.getByTestId('button-spinner')).toHaveStyle({ width: 24 });
  expect(screen.getAllByRole('button', { busy: true })).toHaveLength(2);
  await userEvent.press(screen.getByTestId('tessel-button'));
  await userEvent.press(screen.getByTestId('round'));
  expect(onPress).not.toHaveBeenCalled();

  rerender(button(false));
  await userEvent.press(screen.getByText(save));
  await userEvent.press(screen.getByTestId('icon'));
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('icon buttons draw their one icon in their own size and colour', () => {
  render(
    <>
      <RoundButton small>
        <PlusAddSmallOutline width={99} />
      </RoundButton>
      <Button>
        <Button.Icon width={16}>
          <PlusAddSmallOutline testID="of-text-button" />
        </Button.Icon>
      </Button>
    </>,
  );
  expect(screen.getByTestId('icon')).toHaveStyle({ width: 24 });
  expect(screen.getByTestId('of-text-button')).toHaveStyle({ width: 16, height: 24 });
});

test.each([
  ['Button.Icon', <Button.Icon key="icon">{save}</Button.Icon>],
  ['RoundButton', <RoundButton key="round" />],
  [
    'IconButton',
    <IconButton key="bare">
      <Text />
      <Text />
    </IconButton>,
  ],
])('%s refuses anything but one icon', (_, button) => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => render(button)).toThrow('children must be an Svg');
});
