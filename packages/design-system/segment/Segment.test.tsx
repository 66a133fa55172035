import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { Segment, type SegmentProps } from './Segment';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const items = [
  { eventKey: 1, label: 'Total' },
  { eventKey: 2, label: 'Per month' },
  { eventKey: 3, label: 'Per room', disabled: true },
];
const segment = (props: SegmentProps) => <Segment items={items} {...props} />;

/** The track hears of its width, like a press, from what lies in it. */
const layOut = (width: number) =>
  fireEvent(screen.getByTestId('segment-pill'), 'layout', { nativeEvent: { layout: { width } } });
const pill = () => {
  const { width, transform } = getAnimatedStyle(screen.getByTestId('segment-pill'));
  const [{ translateX }] = transform as [{ translateX: number }];
  return { translateX, width };
};
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const selected = () => screen.queryByRole('tab', { selected: true });

// On a track of 316 points, inset and gaps of 4 leave 100 for each item.
const place = (position: number) => ({ translateX: 4 + position * 104, width: 100 });

test('the pill lies under the selected item at once and slides to a pressed one in 200 ms', async () => {
  const onSelect = jest.fn();
  render(segment({ activeKey: 1, onSelect }));
  expect(pill().width).toBe(0);
  layOut(316);
  pass(0);
  expect(pill()).toEqual(place(0));

  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await user.press(screen.getByText('Per room'));
  await user.press(screen.getByText('Per month'));
  expect(pill()).not.toEqual(place(1));
  pass(250);
  expect(pill()).toEqual(place(1));
  expect(selected()).toHaveTextContent('Per month');
  await user.press(screen.getByText('Per month'));
  expect(onSelect.mock.calls).toEqual([['2'], ['2']]);
});

test('the pill follows the track and the owner, and stays for a key that no item has', () => {
  const { rerender } = render(segment({ activeKey: 1 }));
  layOut(200);
  layOut(316);
  pass(0);
  expect(pill()).toEqual(place(0));

  rerender(segment({ activeKey: 3 }));
  pass(250);
  expect(pill()).toEqual(place(2));
  rerender(segment({ activeKey: 9 }));
  pass(250);
  expect(pill()).toEqual(place(2));
  expect(selected()).toBeNull();
});
