import { act, renderHook } from '@testing-library/react-native';
import { useTypedText } from './useTypedText';

test('a late answer of the draft replaces no text that is still typed', () => {
  const setValue = jest.fn();
  const { result, rerender } = renderHook(
    (value: string | number | null) => useTypedText(value, setValue),
    { initialProps: null },
  );
  expect(result.current.value).toBe('');
  for (const text of ['1', '12.', '12.5']) act(() => result.current.onChangeText(text));
  rerender(1);
  expect(result.current.value).toBe('12.5');
  expect(setValue).toHaveBeenLastCalledWith('12.5');

  act(() => result.current.onBlur());
  rerender(12.5);
  expect(result.current.value).toBe('12.5');
  rerender(90);
  expect(result.current.value).toBe('90');
});
