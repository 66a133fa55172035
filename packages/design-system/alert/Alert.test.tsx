/*
 * Checks how alerts look and behave by rendering them and reading the resulting styles, roles and
 * errors. Expected colours are looked up by token in a `Tessel` created here, so the tests name
 * tokens and not colour values.
 */
import { type ColorToken, Tessel } from '@tessel/theme';
import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Alert } from './Alert';
import type { AlertColor } from './AlertContextProvider';

const { color: colorOf } = Tessel.create();
const title = 'Photo removed';

// 'pink' is no `AlertColor` and expects the same look as undefined, since colours may come from
// data; the cast below lets it past the type check.
test.each<[string | undefined, ColorToken, ColorToken, border: number, isRaised: boolean]>([
  ['light', 'fill/neutral/secondary', 'text/active/primary', 1, true],
  ['dark', 'fill/neutral/quaternary', 'text/active/tertiary', 0, false],
  ['red', 'fill/error/secondary', 'text/error/primary', 0, false],
  ['gray', 'fill/neutral/tertiary', 'text/active/primary', 1, false],
  [undefined, 'fill/neutral/tertiary', 'text/active/primary', 0, false],
  ['pink', 'fill/neutral/tertiary', 'text/active/primary', 0, false],
])('an alert of colour %s colours its parts', (color, fill, text, borderWidth, isRaised) => {
  render(
    <Alert color={color as AlertColor}>
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.Title numberOfLines={1}>{title}</Alert.Layout.Title>
      </Alert.Layout>
    </Alert>,
  );
  // The shadow is taken out because only its presence matters, not its exact shape.
  const { boxShadow, ...style } = StyleSheet.flatten(
    screen.getByTestId('tessel-alert').props.style,
  );
  // Border and padding add up to 16 in each case: 'light' has 1 and 15, 'dark' has 0 and 16.
  expect(style).toMatchObject({
    backgroundColor: colorOf(fill),
    borderWidth,
    padding: 16 - borderWidth,
  });
  expect(Boolean(boxShadow)).toBe(isRaised);
  expect(screen.getByText(title)).toHaveStyle({ color: colorOf(text) });
  // The title sets one line itself, which must win over the default of two.
  expect(screen.getByText(title).props.numberOfLines).toBe(1);
});

test('the close button closes', async () => {
  const onPress = jest.fn();
  render(
    <Alert color="red">
      <Alert.CloseButton onPress={onPress} />
    </Alert>,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  [
    'outside an alert',
    <Alert.Icon key="alone" />,
    "Component must be wrapped within Tessel's Alert",
  ],
  [
    'around a text',
    <Alert key="text">
      <Alert.Icon>{title}</Alert.Icon>
    </Alert>,
    'children must be an Svg',
  ],
])('an icon part %s is refused', (_, alert, message) => {
  // React logs errors thrown while rendering, which would clutter the output of a test that
  // expects them.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => render(alert)).toThrow(message);
});
