import { act, render, renderHook, screen, userEvent } from '@testing-library/react-native';
import { Keyboard, StyleSheet, Text } from 'react-native';
import { BoldParsedText, BottomShelf, Image } from './';
import { useKeyboardPadding } from './useKeyboardPadding';

test('a modal stays above the keyboard, until it is hidden', () => {
  const listeners = new Map<string, (event: object) => void>();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    listeners.set(event, listener as never);
    return { remove: () => listeners.delete(event) } as never;
  });
  const { result, rerender } = renderHook(useKeyboardPadding, { initialProps: true });

  act(() => listeners.get('keyboardWillShow')?.({ endCoordinates: { height: 300 } }));
  expect(result.current).toBe(300);

  rerender(false);
  expect([result.current, listeners.size]).toEqual([0, 0]);
  rerender(true);
  expect(result.current).toBe(0);
});

test.each<[string | undefined, string[]]>([
  ['x', ['test-x', 'test-x-secondary-button', 'test-x-primary-button']],
  [undefined, ['test-bottom-shelf', 'test-bottom-shelf-button', 'bottom-shelf-right-button']],
])('the shelf %s has its buttons', async (id, testIds) => {
  const [cancel, proceed] = [jest.fn(), jest.fn()];
  const actions = { onPressPrimary: proceed, onPressSecondary: cancel };
  const { rerender } = render(
    <BottomShelf id={id} primaryLabel="Proceed" secondaryLabel="Cancel" {...actions} />,
  );
  for (const testId of testIds) await userEvent.press(screen.getByTestId(testId));
  expect([cancel, proceed].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);

  rerender(<BottomShelf id={id} primaryLabel="Proceed" />);
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test.each([
  ['Add <b>3</b> photos', ['Add ', '3', ' photos'], [1]],
  ['a</b>b', ['a', 'b'], [1]],
  ['<B>a</B>', ['<B>a</B>'], []],
])('%s shows its bold runs', (markup, runs, bold) => {
  render(
    <BoldParsedText typography="body/s" boldWeight="700">
      {markup}
    </BoldParsedText>,
  );
  const shown = screen.UNSAFE_getAllByType(Text).slice(1);
  expect(shown.map(({ props }) => props.children)).toEqual(runs);
  const weights = shown.map(({ props }) => StyleSheet.flatten(props.style).fontWeight);
  expect(weights.flatMap((weight, index) => (weight === '700' ? index : []))).toEqual(bold);
});

test('a picture is known by its id, unless its caller names it', () => {
  const { rerender } = render(<Image source="https://m.example/7.jpg" id={7} />);
  const image = screen.getByTestId('test-7');
  expect(image.props.source).toEqual([{ uri: 'https://m.example/7.jpg' }]);
  rerender(<Image source={3} id={7} testID="mine" />);
  expect(screen.getByTestId('mine')).toBeOnTheScreen();
});
