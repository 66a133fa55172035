/*
 * Checks TypewriterText against a fake clock: how far the text has come after a given time, and
 * when it reports its end. Tests render through `start`, move time with `wait` and read the screen
 * with `shown`.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { TypewriterTextProps } from './TypewriterText';
import { TypewriterText } from './TypewriterText';

// The component reads Date.now besides using setInterval, and the fake timers move both together.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const start = (props: TypewriterTextProps) => {
  const onComplete = jest.fn();
  render(<TypewriterText {...props} onComplete={onComplete} />);
  return onComplete;
};
/**
 * The pattern wants a character other than the bullet, so bullets and texts that are still empty
 * are left out.
 */
const shown = () =>
  screen.queryAllByText(/[^•]/).map(({ props }) => [props.children].flat().join(''));

// In the last case 40 ms make 4 ticks: A, b, the step to the next item, C.
test.each([
  ['a character for each tick', 'Bay', 20, 40, ['Ba']],
  ['no faster than every 10 ms', 'Bay', 1, 19, ['B']],
  ['at least once a second', 'Bay', 9000, 1000, ['B']],
  ['one item after the other', ['Ab', 'Cd'], 10, 40, ['Ab', 'C']],
])('reveals %s', (_, text, typeDelay, time, expected) => {
  start({ text, typeDelay });
  wait(time);
  expect(shown()).toEqual(expected);
});

test('is not late on a phone that was busy for a while', () => {
  start({ text: 'Marina Bay', typeDelay: 10 });
  // The clock jumps without a tick; the next tick finds 60 ms gone and reveals 6 characters at
  // once.
  jest.setSystemTime(Date.now() + 50);
  wait(10);
  expect(shown()).toEqual(['Marina']);
});

test('tells once that it is done, a tick after the last character, and again of a new text', () => {
  const onComplete = start({ text: 'Bay', typeDelay: 10 });
  // Three ticks show the three letters; only the fourth finds nothing left and completes.
  wait(30);
  expect(onComplete).not.toHaveBeenCalled();
  wait(500);
  expect(onComplete).toHaveBeenCalledTimes(1);

  screen.rerender(<TypewriterText text="Sea" typeDelay={10} onComplete={onComplete} />);
  wait(10);
  expect(shown()).toEqual(['S']);
  wait(500);
  expect(onComplete).toHaveBeenCalledTimes(2);
});

test.each<[TypewriterTextProps, string[]]>([
  [{ text: ['Ab', 'Cd'], startAnimation: false }, ['Ab', 'Cd']],
  [{ text: [] }, []],
])('given %j it is done at once', (props, expected) => {
  const onComplete = start(props);
  expect(shown()).toEqual(expected);
  expect(onComplete).toHaveBeenCalledTimes(1);
});
