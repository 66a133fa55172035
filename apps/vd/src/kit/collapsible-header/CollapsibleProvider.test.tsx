import { act, renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { CollapsibleProvider } from './CollapsibleProvider';
import { useCollapsibleHeader } from './useCollapsibleHeader';

/** A list of 1000 points in a window of 400. */
const at = (y: number, height = 1000) =>
  ({
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 100, height },
      layoutMeasurement: { width: 100, height: 400 },
    },
  }) as NativeSyntheticEvent<NativeScrollEvent>;

const start = () => {
  const { result } = renderHook(useCollapsibleHeader, { wrapper: CollapsibleProvider });
  const scroll = (...offsets: number[]) =>
    act(() => {
      for (const y of offsets) result.current.onScroll(1)(at(y));
    });
  const letGo = (y: number) => act(() => result.current.onScrollEndDrag(1)(at(y)));
  return { result, scroll, letGo, isVisible: () => result.current.isVisible(1) };
};

test('a header goes on the way down and comes back on the way up', () => {
  const { result, scroll, letGo, isVisible } = start();

  scroll(0, 600, 700); // the top, and the end and beyond
  expect(isVisible()).toBe(true);
  scroll(1);
  expect([isVisible(), result.current.isVisible(0)]).toEqual([false, true]);

  letGo(300);
  scroll(300);
  expect(isVisible()).toBe(false);
  scroll(299);
  expect(isVisible()).toBe(true);

  scroll(301);
  letGo(-20); // pulled beyond the top
  scroll(1);
  expect(isVisible()).toBe(false);
  scroll(-1);
  expect(isVisible()).toBe(true);
});

test('a list that fits its window keeps its header, as does one without a provider', () => {
  const { result, isVisible } = start();
  act(() => result.current.onScroll(1)(at(20, 300)));
  expect(isVisible()).toBe(true);

  const alone = renderHook(useCollapsibleHeader).result.current;
  alone.onScroll(1)(at(20));
  alone.animate(1);
  expect([alone.isVisible(1), alone.animation(1).value]).toEqual([true, 1]);
});
