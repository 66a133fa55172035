/*
 * Tests the hooks that hand out overlays and stores, with and without a provider around them, and
 * two small hooks that remember values. Contexts without a provider fall back to their defaults,
 * while a provider that holds null makes the overlay hooks throw.
 */
import { renderHook } from '@testing-library/react-native';
import { alertDialogContext } from '@vd/base/overlays/alertDialogContext';
import { globalSnackbarContext } from '@vd/base/overlays/globalSnackbarContext';
import { mediaModalContext } from '@vd/base/overlays/mediaModalContext';
import {
  useAlertDialog,
  useGlobalSnackbar,
  useMediaScreenModal,
  useMenu,
  useTooltip,
} from '@vd/base/overlays/overlays';
import { tooltipContext } from '@vd/base/overlays/tooltipContext';
import { AppStore, appStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { useStore } from '@vd/domain/useStore';
import type { Context, PropsWithChildren } from 'react';
import { usePrevious } from './usePrevious';
import { useValue } from './useValue';

/**
 * A provider with null overrides the context's default, which merely leaving the provider out
 * would not do.
 */
const without =
  <Overlay,>(context: Context<Overlay>) =>
  ({ children }: PropsWithChildren) => (
    <context.Provider value={null as Overlay}>{children}</context.Provider>
  );

test.each([
  [
    'useGlobalSnackbar must be used within a GlobalSnackbarProvider.',
    useGlobalSnackbar,
    without(globalSnackbarContext),
  ],
  [
    'useAlertDialog must be used within a AlertDialogProvider.',
    useAlertDialog,
    without(alertDialogContext),
  ],
  ['useTooltip  must be used within a tooltipContext', useTooltip, without(tooltipContext)],
  [
    'useMediaScreenModal must be used within a mediaModalContext.Provider.',
    useMediaScreenModal,
    without(mediaModalContext),
  ],
])(
  'an overlay does nothing without a provider; an empty one fails: %s',
  (text, useOverlay, wrapper) => {
    // No wrapper here, so the hook gets the default overlay, whose close can be called without
    // effect.
    expect(() =>
      renderHook<{ close(): void }, unknown>(useOverlay).result.current.close(),
    ).not.toThrow();

    // React reports errors thrown while rendering to the console; this keeps the expected ones out
    // of the test output.
    jest.spyOn(console, 'error').mockImplementation();
    expect(() => renderHook<unknown, unknown>(useOverlay, { wrapper })).toThrow(text);
  },
);

test('no menu is open without a provider', () => {
  expect(renderHook(useMenu).result.current.isVisible({ current: null })).toBe(false);
});

test('the stores are those of the provider, else those of the app', () => {
  const own = new AppStore();
  const storeOf = (value?: AppStore) =>
    renderHook(useStore, {
      wrapper: ({ children }) => <StoreProvider value={value}>{children}</StoreProvider>,
    }).result.current;

  // Without a value the provider falls back to the store of the app.
  expect([storeOf(own), storeOf()]).toEqual([own, appStore]);
  // toEqual compares contents, in which two stores may agree, so identity is checked separately.
  expect(storeOf()).not.toBe(own);
});

test('a hook tells the first and the last value', () => {
  const { result, rerender } = renderHook(
    (value: string) => [useValue(value), usePrevious(value, 'none')],
    { initialProps: 'a' },
  );
  // There is no earlier value on the first render, so the fallback 'none' is returned.
  expect(result.current).toEqual(['a', 'none']);

  rerender('b');
  rerender('c');

  // Two rerenders tell the hooks apart: after 'a', 'b' and 'c' the first value is still 'a', while
  // the previous one has moved on to 'b'.
  expect(result.current).toEqual(['a', 'b']);
});
