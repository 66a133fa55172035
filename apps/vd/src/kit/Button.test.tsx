import { fireEvent, render, screen } from '@testing-library/react-native';
import { DefaultTheme } from '@vd/base/theme/DefaultTheme';
import { Button } from '@vd/kit/Button';

const { buttonStyle } = DefaultTheme;

test.each([
  [{ disabled: true }, 'disabled'],
  [{ disabled: true, isPrimary: true }, 'primaryDisabled'],
  [{ isPrimary: true, type: Button.types.Bordered }, 'bordered'],
  [{}, 'primary'],
] as const)('a button given %j looks %s', (props, look) => {
  render(<Button {...props} title={{ name: 'Repost' }} />);

  expect(screen.getByText('Repost')).toHaveStyle(buttonStyle[look].title);
});

test('a loading button shows that it works, and takes no press', () => {
  const onPress = jest.fn();
  render(<Button id="repost" title={{ name: 'Repost' }} onPress={onPress} isLoading />);

  fireEvent.press(screen.getByText('Repost'));

  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByTestId('test-repost')).toBeDisabled();
  expect(screen.getByTestId('test-repost')).toBeBusy();
});
