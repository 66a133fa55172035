import { act, renderHook } from '@testing-library/react-native';
import { useTypedText } from './useTypedText';

test('a text stays until the agent has left it and the draft holds something new', () => {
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
  expect(result.current.value).toBe('12.5');
  rerender(12.5);
  expect(result.current.value).toBe('12.5');
  rerender(90);
  expect(result.current.value).toBe('90');
});

test('a field that was left shows what the draft has kept of its text', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useTypedText(10, () => {}));
  act(() => result.current.onChangeText('10.5'));
  act(() => jest.advanceTimersByTime(5000));
  expect(result.current.value).toBe('10.5');

  act(() => result.current.onBlur());
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current.value).toBe('10');
});
