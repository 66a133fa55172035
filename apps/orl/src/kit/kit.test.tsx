/*
 * Tests the kit's components through what is shown and pressed, and the paginator through its pure
 * `snap`. The tip runs against the device storage, which its test clears first; the footer tests
 * share two mock handlers.
 */
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { ActionButtonsFooter } from '@orl/kit/ActionButtonsFooter';
import { Button } from '@orl/kit/Button';
import { FloatingLabelInput } from '@orl/kit/FloatingLabelInput';
import { IntroTooltipModal } from '@orl/kit/IntroTooltipModal';
import { Icon } from '@orl/kit/icon/Icon';
import { snap } from '@orl/kit/Paginator';
import { RootView } from '@orl/kit/RootView';
import { Text } from '@orl/kit/Text';
import { deviceStorage } from '@platform/storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

// A fifth of 300 is 60. From card 0 a drag to 61 turns the page and one to 59 does not; from card
// 1, which starts at 300, it takes 361 to go on, while 299 goes back. At -10 and 700 there is no
// further card, so the index stays.
test.each([
  [59, 0, 0],
  [61, 0, 1],
  [-10, 0, 0],
  [330, 1, 1],
  [359, 1, 1],
  [361, 1, 2],
  [299, 1, 0],
  [700, 2, 2],
])('a row of three cards of 300, drawn to %d from card %d, rests at card %d', (x, index, rest) => {
  expect(snap(x, { index, itemWidth: 300, count: 3 })).toBe(rest);
});

describe('the footer of a form', () => {
  // Shared by the tests of this group, so their calls add up unless they are cleared.
  const first = jest.fn();
  const second = jest.fn();
  const footer = {
    firstButtonTitle: 'Back',
    firstButtonOnPress: first,
    secondButtonTitle: 'Save',
    secondButtonOnPress: second,
  };

  test('shows in the place of the pressed button that it is at work', () => {
    const { rerender } = render(<ActionButtonsFooter {...footer} />);
    fireEvent.press(screen.getByText('Save'));
    // The caller reports the work through `loading`; the press alone does not set it here.
    rerender(<ActionButtonsFooter {...footer} loading />);

    expect(second).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('Save')).toBeNull();
    expect(screen.getByText('Back')).toBeVisible();
  });

  test('has no buttons that are off', () => {
    // The test before this one has already pressed Save.
    first.mockClear();
    second.mockClear();
    render(<ActionButtonsFooter {...footer} firstButtonHidden secondButtonDisabled />);
    fireEvent.press(screen.getByText('Save'));
    // The hidden button is still rendered, so it can be found only with hidden elements included,
    // and pressing it must have no effect.
    fireEvent.press(screen.getByText('Back', { includeHiddenElements: true }));
    expect([first, second].flatMap(({ mock }) => mock.calls)).toEqual([]);
  });

  test('makes room for the keyboard', () => {
    // Keeps the footer's keyboard listeners by event name, so that the test can fire them itself.
    const listeners: Record<string, () => void> = {};
    jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
      listeners[name] = listener as () => void;
      // The footer gets a subscription it can remove when it unmounts.
      return { remove() {} } as ReturnType<typeof Keyboard.addListener>;
    });
    render(<ActionButtonsFooter {...footer} />);
    // Run inside `act`, so that the state change is rendered before the next line looks.
    act(() => listeners.keyboardDidShow?.());
    expect(screen.queryByText('Save')).toBeNull();
    act(() => listeners.keyboardDidHide?.());
    expect(screen.getByText('Save')).toBeVisible();
  });
});

test('a tip is shown until the agent has seen it', async () => {
  // A value left under the key would keep the tip from showing in the first half.
  await deviceStorage.clear();
  const setVisibility = jest.fn();
  const dismiss = jest.fn();
  const key = StringifyAsyncStorage.KEY.trendwellOnboardingPopup;
  const tip = (
    <IntroTooltipModal
      isVisible
      setVisibility={setVisibility}
      title="New"
      description="Look here"
      handleDismissAction={dismiss}
      asyncStorageKey={key}
    />
  );

  const { unmount } = render(tip);
  // The tip appears only after the storage has been read, hence the waiting query.
  fireEvent.press(await screen.findByLabelText('Close'));
  expect(dismiss).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('New')).toBeNull();
  // The second render has to mount afresh, so that what it knows comes from storage and not from
  // state.
  unmount();

  render(tip);
  // Lets the pending storage read settle; without it the tip would be absent merely because
  // nothing had been read yet.
  await act(async () => {});
  expect(screen.queryByText('New')).toBeNull();
  // One call over both mounts: the first finds nothing stored and does not call, the second finds
  // false.
  expect(setVisibility.mock.calls).toEqual([[false]]);
});

test('a password shows when the agent wants to see it', () => {
  render(<FloatingLabelInput type="password" label="Password" iconName="lock" value="x" />);
  // A function, so that the prop is read anew after the press.
  const field = () => screen.getByLabelText('Password').props.secureTextEntry;
  expect(field()).toBe(true);
  fireEvent.press(screen.getByLabelText('Show password'));
  expect(field()).toBe(false);
});

test('texts keep their size, and glyphs have a code', () => {
  render(
    <>
      <Text allowFontScaling>Size</Text>
      <Icon iconName="menu" testID="known" />
      <Icon iconName={'nobody' as 'menu'} testID="unknown" />
      <Button iconStart="menu" />
    </>,
  );
  // Icons are `aria-hidden`, so the queries skip them by default.
  const hidden = { includeHiddenElements: true };
  expect(screen.getByText('Size').props.allowFontScaling).toBe(false);
  // Any lowercase letter would mean that the name was drawn instead of the glyph.
  expect(screen.getByTestId('known', hidden)).toHaveTextContent(/^[^a-z]+$/);
  expect(screen.getByTestId('unknown', hidden)).toHaveTextContent('nobody');
  // A button without a title takes its accessible name from the icon.
  expect(screen.getByRole('button', { name: 'menu' })).toBeVisible();
});

test('a page adds its own room to that of the phone', () => {
  render(
    <SafeAreaInsetsContext value={{ top: 50, bottom: 34, left: 0, right: 0 }}>
      <RootView enforcedBottomInset style={{ paddingBottom: 10, padding: 3 }} testID="page" />
    </SafeAreaInsetsContext>,
  );
  const { paddingTop, paddingBottom } = StyleSheet.flatten(screen.getByTestId('page').props.style);
  // At the bottom the inset of 34 and the page's own 10 make 44. The top inset of 50 was not asked
  // for, and only `paddingTop` and `paddingBottom` are added up, not the general `padding`, so the
  // top is 0.
  expect([paddingTop, paddingBottom]).toEqual([0, 44]);
});
