import { render, renderHook, waitFor } from '@testing-library/react-native';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { ScrollToErrorProvider } from './ScrollToErrorProvider';
import { useScrollToFirstError } from './useScrollToFirstError';
import { ValidationFieldWrapper } from './ValidationFieldWrapper';

/** A view that lies so far below the upper edge of the list. */
const viewAt = (top: number) =>
  ({
    current: { measureLayout: (_: unknown, done: (x: number, y: number) => void) => done(0, top) },
  }) as unknown as RefObject<View>;
const gone = {
  current: { measureLayout: (_: unknown, _done: unknown, fail: () => void) => fail() },
} as unknown as RefObject<View>;

test('the list scrolls to the uppermost field that is wrong, and begins there', async () => {
  const { result } = renderHook(useScrollToFirstError);
  const { registry, listRef, contentRef } = result.current;
  const scrollTo = jest.fn();
  Object.assign(listRef, { current: { scrollTo } });
  Object.assign(contentRef, { current: {} });
  const input = { current: { focus: jest.fn() } };

  registry.registerField('area', viewAt(900), true);
  registry.registerField('city', viewAt(600), true, input);
  registry.registerField('state', viewAt(100), false);
  registry.registerField('street', viewAt(50), true);
  registry.registerField('hidden', gone, true);
  registry.unregisterField('street');
  registry.scrollToFirstError();

  await waitFor(() => expect(scrollTo.mock.calls).toEqual([[{ y: 584, animated: true }]]));
  expect(input.current.focus).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(result.current.firstError).toBe('city'));
});

test('a wrapped field is known with its newest state until it goes', () => {
  const registry = {
    registerField: jest.fn(),
    unregisterField: jest.fn(),
    scrollToFirstError: jest.fn(),
  };
  const field = (hasError: boolean) => (
    <ScrollToErrorProvider value={registry}>
      <ValidationFieldWrapper fieldName="area" hasError={hasError} />
    </ScrollToErrorProvider>
  );
  const { rerender, unmount } = render(field(false));
  rerender(field(true));
  const states = registry.registerField.mock.calls.map(([name, , hasError]) => [name, hasError]);
  expect(states).toEqual([
    ['area', false],
    ['area', true],
  ]);
  expect(registry.unregisterField).toHaveBeenCalledTimes(1);
  unmount();
  expect(registry.unregisterField).toHaveBeenCalledTimes(2);
});
