import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { getNoticeFloor, useNoticesAbove } from './useNoticesAbove';

test('messages stay above the buttons of the open screen alone', () => {
  const listeners: Record<string, () => void> = {};
  const navigation = {
    isFocused: () => true,
    addListener(event: string, listener: () => void) {
      listeners[event] = listener;
      return () => {};
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={navigation as never}>{children}</NavigationContext>
  );
  const { result } = renderHook(useNoticesAbove, { wrapper });
  const top = Dimensions.get('window').height - 100;
  const measureInWindow = (tell: (x: number, y: number) => void) => tell(0, top);
  Object.assign(result.current.ref, { current: { measureInWindow } });
  result.current.onLayout();
  expect(getNoticeFloor()).toBeGreaterThan(100);

  act(() => listeners.blur?.());
  result.current.onLayout(); // behind the next screen
  expect(getNoticeFloor()).toBe(0);
});
