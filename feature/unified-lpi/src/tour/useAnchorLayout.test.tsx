import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import type { View } from 'react-native';
import { PageContext } from '../screen/PageContext';
import { useAnchorLayout } from './useAnchorLayout';

jest.useFakeTimers();

test('while the page grows, the tip stays until its new place is known', () => {
  let height = 800;
  let y = 100;
  const measure: View['measure'] = (report) => report(0, 0, 50, 20, 10, y);
  const anchor = { current: { measure } as View };
  const page = { reveal: jest.fn(), scrollToTabs: jest.fn(), setScrollEnabled: jest.fn() };
  const wrapper = ({ children }: PropsWithChildren) => (
    <PageContext value={{ ...page, height }}>{children}</PageContext>
  );
  const { result, rerender } = renderHook(() => useAnchorLayout(anchor, true, 'below'), {
    wrapper,
  });
  act(() => jest.runAllTimers());

  [height, y] = [1200, 300];
  rerender({});
  expect(result.current?.y).toBe(100);
  act(() => jest.runAllTimers());
  expect(result.current?.y).toBe(300);
});
