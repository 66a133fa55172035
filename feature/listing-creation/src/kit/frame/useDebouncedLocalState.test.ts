import { act, renderHook } from '@testing-library/react-native';
import { endPauses } from '../../draft/state';
import { useDebouncedLocalState } from './useDebouncedLocalState';

const onUpdate = jest.fn();
function open(initialValue?: string) {
  onUpdate.mockClear();
  const { result, rerender, unmount } = renderHook(
    (text?: string) => useDebouncedLocalState({ initialValue: text, onUpdate }),
    { initialProps: initialValue },
  );
  return {
    type: (text: string) => act(() => result.current.handleChange(text)),
    text: () => result.current.localValue,
    drop: () => act(() => result.current.clearDebounce()),
    draft: (text?: string) => rerender(text),
    unmount,
  };
}
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('typing shows at once and is written once it pauses', () => {
  const input = open();
  for (const text of ['B', 'Bu', 'Buk']) {
    input.type(text);
    wait(400);
    input.draft('of an earlier write');
    expect(input.text()).toBe(text);
  }
  expect(onUpdate).not.toHaveBeenCalled();
  wait(100);
  expect(onUpdate.mock.calls).toEqual([['Buk']]);

  input.draft('Bukit');
  expect(input.text()).toBe('Bukit');
});

test.each([
  ['the agent goes on', () => endPauses()],
  ['the input goes away', (input: ReturnType<typeof open>) => input.unmount()],
])('what was typed is written when %s', (_, leave) => {
  const input = open('Hill');
  input.type('Hill Street');
  leave(input);
  expect(onUpdate.mock.calls).toEqual([['Hill Street']]);
  wait(500);
  expect(onUpdate).toHaveBeenCalledTimes(1);
});

test('dropped typing is never written, and the draft shows again', () => {
  const input = open('Hill');
  input.type('Hi');
  input.drop();
  wait(500);
  input.draft(undefined);
  expect([onUpdate.mock.calls, input.text()]).toEqual([[], '']);
});
