/*
 * Runs the underlined and the pill bar through the same press and slide tests. The bars are
 * rendered with the selection fixed by the argument, so a test moves it by rendering again, and
 * fake timers step the animation to chosen moments.
 */
import { fireEvent, render, screen, userEvent, within } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { Tabs } from './Tabs';
import { TabsBackground } from './TabsBackground';
import { truncate } from './truncate';

const onChange = jest.fn();
beforeEach(() => {
  onChange.mockClear();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * The frames lie end to end from 4: 4 + 100 = 104, 104 + 60 = 164. The slide test reports them by
 * hand through layout events, since nothing is laid out here.
 */
const intents = [
  { id: 'sale', label: 'For sale', frame: { x: 4, width: 100 } },
  { id: 'rent', label: 'For rent', frame: { x: 104, width: 60 } },
  { id: 'room', label: 'Room', frame: { x: 164, width: 80 }, disabled: true },
];
const underlined = (selectedTabId: string) => (
  <Tabs selectedTabId={selectedTabId} onChange={onChange}>
    {intents.map(({ frame, ...tab }) => (
      <Tabs.Tab key={tab.id} {...tab} />
    ))}
  </Tabs>
);
const pills = (selectedTabId: string) => (
  <TabsBackground selectedTabId={selectedTabId} onChange={onChange}>
    {intents.map(({ frame, ...tab }) => (
      <TabsBackground.Tab key={tab.id} {...tab} />
    ))}
  </TabsBackground>
);

const tab = (name: string) => screen.getByRole('tab', { name });
const indicator = (name: string) => {
  const { opacity, right, transform } = getAnimatedStyle(
    within(tab(name)).getByTestId('tab-indicator'),
  );
  const [{ translateX }] = transform as [{ translateX: number }];
  return { opacity, right, translateX };
};

test.each([
  ['underlined', underlined],
  ['pill', pills],
])('of %s tabs the pressed one is reported; the owner selects it', async (_, bar) => {
  render(bar('sale'));
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  // Sale is already selected and is still reported; room is disabled and is not. Without a new
  // render, sale stays selected.
  for (const { label } of intents) await user.press(tab(label));
  expect(onChange.mock.calls).toEqual([['sale'], ['rent']]);
  expect(screen.getByRole('tab', { selected: true })).toBe(tab('For sale'));
});

test.each([
  ['the line', underlined, 0],
  // A pill also takes on the width of its tab: it starts 40 points too wide.
  ['the pill', pills, -40],
])('%s slides from the tab before to the selected one in 300 ms', (_, bar, excess) => {
  const { rerender } = render(bar('sale'));
  for (const { label, frame } of intents) {
    fireEvent(tab(label), 'layout', { nativeEvent: { layout: frame } });
  }
  // Two full moves run first, 400 ms each against 300 for a slide, so the measured one starts from
  // rest.
  rerender(bar('rent'));
  jest.advanceTimersByTime(400);
  rerender(bar('sale'));
  jest.advanceTimersByTime(400);

  rerender(bar('rent'));
  jest.advanceTimersByTime(17);
  expect(indicator('For sale').opacity).toBe(0);
  // One frame in, the indicator still lies near the old tab: 4 - 104 = -100. The pill is also 100
  // - 60 = 40 too wide, which puts its right edge at -40. A precision of -1 allows a difference
  // below 5.
  const start = indicator('For rent');
  expect(start.opacity).toBe(1);
  expect(start.translateX).toBeCloseTo(-100, -1);
  expect(start.right).toBeCloseTo(excess, -1);
  jest.advanceTimersByTime(300);
  expect(indicator('For rent')).toEqual({ opacity: 1, right: 0, translateX: 0 });
});

test('a tab that has told no frame yet shows its line in place', () => {
  const { rerender } = render(underlined('sale'));
  rerender(underlined('rent'));
  jest.advanceTimersByTime(17);
  expect(indicator('For rent')).toMatchObject({ opacity: 1, translateX: 0 });
});

test('a label is cut at twenty characters, a tab belongs in a bar', () => {
  // The first text has exactly 20 characters and stays whole; the second has 21 and keeps 17, plus
  // three dots.
  expect([truncate('Marine Parade, Katon'), truncate('Marine Parade, Katong')]).toEqual([
    'Marine Parade, Katon',
    'Marine Parade, Ka...',
  ]);
  // React logs an error thrown in rendering; the mock keeps that out of the output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => render(<Tabs.Tab id="sale" label="For sale" />)).toThrow(
    'useTabs must be used within a <Tabs> component.',
  );
});
