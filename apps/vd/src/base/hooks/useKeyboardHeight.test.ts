import { act, renderHook } from '@testing-library/react-native';
import { Keyboard, type KeyboardEventListener, Platform } from 'react-native';
import * as safeArea from 'react-native-safe-area-context';

test('Android tells how far the keyboard stands above its own bar, where a screen ends, too', async () => {
  jest.spyOn(Platform, 'select').mockImplementation(({ android, ...others }) => {
    return android ?? Reflect.get(others, 'default');
  });
  const insets = { top: 0, right: 0, bottom: 48, left: 0 };
  jest.spyOn(safeArea, 'useSafeAreaInsets').mockReturnValue(insets);
  const listen = jest.spyOn(Keyboard, 'addListener');
  const { useKeyboardHeight } = await import('./useKeyboardHeight');
  const { result } = renderHook(() => useKeyboardHeight());

  const [, follow] = listen.mock.calls.find(([event]) => event === 'keyboardDidShow') ?? [];
  const shown = { duration: 0, endCoordinates: { height: 252 } };
  act(() => follow?.(shown as Parameters<KeyboardEventListener>[0]));
  expect(result.current).toBe(252);
});
