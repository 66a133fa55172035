import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { Modal, windowsAtRest } from '.';
import { presented, refusals } from './testing/PhoneModal';

jest.unmock('./Modal').unmock('./windowsAtRest');
jest.mock('react-native/Libraries/Modal/Modal', () => require('./testing/PhoneModal'));

type Name = 'first' | 'upper' | 'second';

/** The upper window stands on the first. */
const Page = ({ open }: { open: Name[] }) => (
  <>
    <Modal testID="first" animationType="fade" visible={open.includes('first')}>
      <Modal testID="upper" animationType="slide" visible={open.includes('upper')} />
    </Modal>
    <Modal testID="second" animationType="fade" visible={open.includes('second')} />
  </>
);

/** In steps: what a step brings shows at its end. */
async function wait(time: number) {
  for (let passed = 0; passed < time; passed += 50) {
    await act(() => jest.advanceTimersByTimeAsync(50));
  }
}

async function show(open: Name[], time = 3000) {
  screen.rerender(<Page open={open} />);
  await wait(time);
}

beforeEach(() => {
  jest.useFakeTimers();
  render(<Page open={[]} />);
});

/** Nothing is left over, and the phone was asked for nothing that it refuses. */
async function closeAll() {
  await show([], 5000);
  expect(presented()).toEqual([]);
  expect(refusals.splice(0)).toEqual([]);
}

test('windows follow one another, also when one is to open again while it closes', async () => {
  await show(['first']);
  await show(['second'], 100);
  expect(presented()).toEqual(['first']);
  await show(['second']);
  expect(presented()).toEqual(['second']);
  await show([], 100);
  await show(['second']);
  expect(presented()).toEqual(['second']);
  await closeAll();
});

test('of two windows at once, the second comes when the first has gone', async () => {
  await show(['first', 'second']);
  expect(presented()).toEqual(['first']);
  await show(['second']);
  expect(presented()).toEqual(['second']);
  await closeAll();
});

test('a window closes after those that stand on it, and not before it has come', async () => {
  await show(['first']);
  await show(['first', 'upper']);
  expect(presented()).toEqual(['first', 'upper']);
  await show(['upper']);
  expect(presented()).toEqual([]);
  await show(['first'], 100);
  await show([]);
  await closeAll();
});

test('what the phone opens by itself waits for the window that closes', async () => {
  await show(['first']);
  const open = jest.fn();
  windowsAtRest().then(() => open(presented()));
  await show([], 100);
  expect(open).not.toHaveBeenCalled();
  await wait(1000);
  expect(open.mock.calls).toEqual([[[]]]);
});

test('a window that is called off before its turn holds nothing up', async () => {
  await show(['first']);
  await show(['first', 'second']);
  await show(['first']);
  const open = jest.fn();
  windowsAtRest().then(open);
  await wait(100);
  expect(open).toHaveBeenCalled();
  await closeAll();
});

test('a window gives way to another screen, and is back with its own', async () => {
  const listeners = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener(_: string, tell: () => void) {
      listeners.add(tell);
      return () => listeners.delete(tell);
    },
  } as unknown as ContextType<typeof NavigationContext>;
  const onDismiss = jest.fn();
  const page = (visible: boolean) => (
    <NavigationContext value={navigation}>
      <Modal testID="question" visible={visible} onDismiss={onDismiss} />
    </NavigationContext>
  );
  const goTo = async (own: boolean) => {
    isFocused = own;
    for (const tell of listeners) act(tell);
    await wait(3000);
  };
  screen.rerender(page(true));
  await wait(3000);

  await goTo(false);
  expect(presented()).toEqual([]);
  expect(onDismiss).not.toHaveBeenCalled();

  await goTo(true);
  expect(presented()).toEqual(['question']);

  screen.rerender(page(false));
  await wait(3000);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
