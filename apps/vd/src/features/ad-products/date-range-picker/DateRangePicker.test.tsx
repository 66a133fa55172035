import { SheetProvider } from '@core/sheets';
import { render, screen, userEvent } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import type { DateRangePickerProps } from './DateRangePicker';
import { DateRangePicker } from './DateRangePicker';

const english = { locale: 'en', formatMessage: ({ id }: { id: string }) => id } as const;

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 1, 10, 15, 30) }));
afterEach(() => jest.useRealTimers());

function show(props: Partial<DateRangePickerProps> = {}) {
  const onConfirm = jest.fn();
  render(<DateRangePicker isVisible onConfirm={onConfirm} {...props} />, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <localeContext.Provider value={english}>
        <SheetProvider>{children}</SheetProvider>
      </localeContext.Provider>
    ),
  });
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  const press = (name: string) => user.press(screen.getByRole('button', { name }));
  const confirmed = () =>
    onConfirm.mock.calls.map(([{ start, end }]) =>
      [start, end].map((moment) => moment.format('D MMM HH:mm')),
    );
  return { press, confirmed };
}

test('two taps choose a range, also across months', async () => {
  const { press, confirmed } = show();
  await press('common.ok');
  expect(confirmed()).toEqual([]);

  await press('9 February'); // is over
  await press('10 February');
  await press('kit.next_month');
  expect(screen.getByText('March 2026')).toBeVisible();
  await press('3 March');
  await press('common.ok');

  expect(confirmed()).toEqual([['10 Feb 15:30', '3 Mar 23:59']]);
});

test('the calendar ends with the 24th month', async () => {
  const { press } = show({ range: { start: dayjs('2027-12-31') } });
  await press('kit.next_month');
  await press('kit.next_month');
  expect(screen.getByText('January 2028')).toBeVisible();
});
