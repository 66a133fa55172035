import { act, renderHook } from '@testing-library/react-native';
import { useViewer } from './useViewer';

test('a photo stays open when it moves, and gives way to the next one when it is gone', () => {
  const media = (...ids: number[]) => ids.map((id) => ({ id }));
  const { result, rerender } = renderHook(useViewer, { initialProps: media(1, 2, 3) });
  expect(result.current.isOpen).toBe(false);

  act(() => result.current.select(2));
  rerender(media(3, 1, 2));
  expect(result.current.index).toBe(0);

  act(() => result.current.select(2));
  rerender(media(3, 1));
  expect(result.current.index).toBe(1);

  rerender([]);
  expect(result.current.isOpen).toBe(false);
  rerender(media(4));
  expect(result.current.isOpen).toBe(false);
});
