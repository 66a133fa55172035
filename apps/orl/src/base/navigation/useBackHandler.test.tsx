import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { BackHandler } from 'react-native';
import { useBackHandler } from './useBackHandler';

test('a screen leaves the presses to another one that lies above it', () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  let isFocused = true;
  const navigation = { isFocused: () => isFocused } as never;
  const leave = jest.fn(() => true);
  renderHook(() => useBackHandler(leave), {
    wrapper: ({ children }: PropsWithChildren) => (
      <NavigationContext value={navigation}>{children}</NavigationContext>
    ),
  });
  const press = () => listen.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 });

  expect(press()).toBe(true);
  isFocused = false;
  expect(press()).toBe(false);
  expect(leave).toHaveBeenCalledTimes(1);
});
