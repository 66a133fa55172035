import * as dialogs from '@platform/dialogs';
import { permissions } from '@platform/permissions';
import { act, renderHook } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { useMediaPermissions } from '@vd/features/listing-editor/media/useMediaPermissions';
import type { PropsWithChildren } from 'react';
import { Dimensions, Keyboard, type KeyboardEvent } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useKeyboardHeight } from './useKeyboardHeight';

jest.mock('@platform/dialogs', () => ({ showDialog: jest.fn() }));

// Forgetting earlier calls matters because the permission test reads the last dialog: the one
// shown for 'blocked' could otherwise pass for that of the failed request.
beforeEach(() => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
});

describe('access to photos and camera', () => {
  // Messages come back as their ids, so the dialog's text can be compared with the key.
  const english = { locale: 'en', formatMessage: ({ id }: { id: string }) => id } as const;
  const wrapper = ({ children }: PropsWithChildren) => (
    <localeContext.Provider value={english}>{children}</localeContext.Provider>
  );

  // The callback learns whether access is limited: false for 'granted', true for 'limited'. A
  // refusal or a failed request never calls it.
  test.each([
    ['granted', [[false]]],
    ['limited', [[true]]],
    ['blocked', []],
    [new Error('no answer'), []],
  ] as const)('an answer of %s reaches its caller as %j', async (answer, calls) => {
    const request = jest.spyOn(permissions, 'request');
    if (answer instanceof Error) request.mockRejectedValue(answer);
    else request.mockResolvedValue(answer);
    const { result } = renderHook(useMediaPermissions, { wrapper });
    act(() => result.current.setAccessRequestTitle('media.no_camera'));
    const onAccess = jest.fn();

    await result.current.request('camera', onAccess);

    expect(onAccess.mock.calls).toEqual(calls);
    expect(jest.mocked(dialogs.showDialog).mock.lastCall?.[0].message).toBe(
      calls.length ? undefined : 'media.no_camera',
    );
  });
});

test('a screen follows the keyboard, less its own safe area', () => {
  // Replaced by the listener that the hook registers, wrapped in act so that its state has settled
  // before the height is read.
  let move = (_: Partial<KeyboardEvent>) => {};
  const remove = jest.fn();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((_, listener) => {
    move = (event) => act(() => listener(event as KeyboardEvent));
    return { remove } as never;
  });
  const { result, unmount } = renderHook(useKeyboardHeight, {
    wrapper: ({ children }: PropsWithChildren) => (
      <SafeAreaInsetsContext.Provider value={{ top: 0, left: 0, right: 0, bottom: 34 }}>
        {children}
      </SafeAreaInsetsContext.Provider>
    ),
  });
  const screen = Dimensions.get('screen').height;
  // A docked keyboard starts its own height above the screen's bottom edge; one whose top is at
  // that edge is out of sight.
  const frame = (height: number, screenY = screen - height) =>
    ({ screenX: 0, width: 375, height, screenY }) as const;
  const heights: number[] = [];
  for (const event of [
    { duration: 0, endCoordinates: frame(300) },
    { duration: 250, endCoordinates: frame(350) },
    { duration: 250, endCoordinates: frame(300) }, // a lower one of its own
    { duration: 250, endCoordinates: frame(300, screen) },
  ]) {
    move(event);
    heights.push(result.current);
  }

  // The event of duration 0 leaves the height at 0. Then the bottom inset of 34 comes off: 350 -
  // 34 = 316 and 300 - 34 = 266. The hidden keyboard gives 0, not -34.
  expect(heights).toEqual([0, 316, 266, 0]);
  unmount();
  expect(remove).toHaveBeenCalledTimes(1);
});
