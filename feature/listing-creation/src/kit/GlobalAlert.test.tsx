import { act, render, screen, userEvent } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { type AlertData, alertAtom, showAlertAtom } from './alertAtoms';
import { GlobalAlert } from './GlobalAlert';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function open() {
  const store = createStore();
  render(
    <Provider store={store}>
      <GlobalAlert />
    </Provider>,
  );
  const show = (alert: Partial<AlertData> = {}) =>
    act(() => store.set(showAlertAtom, { color: 'green', description: 'Done', ...alert }));
  return { show, isShown: () => store.get(alertAtom) !== null };
}
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const press = (name: string) =>
  userEvent
    .setup({ advanceTimers: jest.advanceTimersByTime })
    .press(screen.getByRole('button', { name }));

test.each<[Partial<AlertData>, stays: number]>([
  [{}, 4000],
  [{ delay: 10_000 }, 10_000],
  [{ autoHide: false }, Number.POSITIVE_INFINITY],
])('a message with %j hides after %d ms', (alert, stays) => {
  const { show, isShown } = open();
  show(alert);
  wait(Math.min(stays, 60_000) - 1);
  expect(isShown()).toBe(true);
  wait(1);
  expect(isShown()).toBe(stays > 60_000);
});

test('a message has its whole time, also after another one', () => {
  const { show, isShown } = open();
  show();
  wait(3000);
  show({ description: 'Done again' });
  wait(3999);
  expect(screen.getByText('Done again')).toBeOnTheScreen();
  wait(1);
  expect(isShown()).toBe(false);
});

test('an action leaves the message that it raises, and only the cross reports a close', async () => {
  const { show, isShown } = open();
  const onClose = jest.fn();
  const thank = () => show({ description: 'Thank you', onClose });
  show({ ctas: [{ label: 'Good', onClick: thank }], onClose, dismissable: false });
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();

  await press('Good');
  expect(screen.getByText('Thank you')).toBeOnTheScreen();
  expect(onClose).not.toHaveBeenCalled();

  await press('Close');
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(isShown()).toBe(false);
});
