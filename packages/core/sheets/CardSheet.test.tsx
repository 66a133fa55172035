import { pausing } from '@platform/presses/pausePresses';
import { act, render } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { SheetProvider } from '.';
import { CardSheet } from './CardSheet';

test('the second press on the button that opened a sheet chooses nothing in it', async () => {
  jest.useFakeTimers();
  const isHeldUp = () => pausing.onStartShouldSetResponderCapture?.({} as GestureResponderEvent);
  const page = (isVisible: boolean) => <CardSheet isVisible={isVisible} title="Dates" />;
  const { rerender } = render(page(false), { wrapper: SheetProvider });
  expect(isHeldUp()).toBe(false);

  rerender(page(true));
  expect(isHeldUp()).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect(isHeldUp()).toBe(false);

  rerender(page(false));
  expect(isHeldUp()).toBe(false);
});
