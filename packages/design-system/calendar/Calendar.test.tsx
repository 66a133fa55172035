import { Tessel } from '@tessel/theme';
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Calendar, type CalendarProps } from './Calendar';
import { isDateDisabled } from './dateLimits';
import { getDateStyle } from './getDateStyle';
import { yearsOf } from './yearsOf';

const tessel = Tessel.create();
const march = (day: number) => new Date(2026, 2, day);
const written = (day: number) => new Intl.DateTimeFormat().format(march(day));
const pattern = 'mm/dd/yyyy';

beforeEach(() => jest.useFakeTimers({ now: march(12) }));
afterEach(() => jest.useRealTimers());

const onDatesChange = jest.fn();

function Picker({ selectedDates = [], ...calendar }: Partial<CalendarProps>) {
  const [dates, setDates] = useState(selectedDates);
  const change = (next: Date[]) => {
    onDatesChange(next);
    setDates(next);
  };
  return (
    <Calendar
      {...calendar}
      selectedDates={dates}
      onDatesChange={change}
      actionsTestIDs={{ textInputValue: 'value', clearIconId: 'clear' }}
    />
  );
}

const press = async (...labels: string[]) => {
  for (const label of labels) await userEvent.press(screen.getByRole('button', { name: label }));
};
const open = () => userEvent.press(screen.getByTestId('tessel-calendar-input'));
const isOpen = () => screen.queryByLabelText('Next month') !== null;
const value = () => screen.getByTestId('value').children.join('');

test('a field opens the grid, takes a day and closes it', async () => {
  render(<Picker placeholder="Any day" />);
  expect(value()).toBe('Any day');
  await open();
  await press('14 Mar 2026');
  expect(onDatesChange).toHaveBeenLastCalledWith([march(14)]);
  expect([value(), isOpen()]).toEqual([written(14), false]);

  await open();
  expect(isOpen()).toBe(true);
  await press('14 Mar 2026');
  expect(isOpen()).toBe(false);
});

test('a range stays open until it has an end', async () => {
  render(<Picker dateRange />);
  await open();
  await press('14 Mar 2026', '10 Mar 2026');
  expect([value(), isOpen()]).toEqual([`${written(10)} - `, true]);
  await press('20 Mar 2026');
  expect(onDatesChange).toHaveBeenLastCalledWith([march(10), march(20)]);
  expect([value(), isOpen()]).toEqual([`${written(10)} - ${written(20)}`, false]);

  await open();
  await press('16 Mar 2026');
  expect([value(), isOpen()]).toEqual([`${written(16)} - `, true]);
});

test('a field is cleared where it may be', async () => {
  const onClear = jest.fn();
  render(<Picker isClearable onClear={onClear} selectedDates={[march(14)]} />);
  await userEvent.press(screen.getByTestId('clear'));
  expect(onDatesChange).toHaveBeenLastCalledWith([]);
  expect(onClear).toHaveBeenCalledTimes(1);
  expect([value(), isOpen()]).toEqual([pattern, false]);
  expect(screen.queryByTestId('clear')).toBeNull();
});

test('a disabled field stays closed', async () => {
  render(<Picker inputDisabled />);
  await open();
  await press(pattern);
  expect(isOpen()).toBe(false);
});

test('the grid goes from month to month and year to year, within its bounds', async () => {
  render(<Picker standalone minDate={march(10)} maxDate={new Date(2027, 0, 31)} />);
  expect(screen.getByTestId('tessel-calendar')).toBeVisible();
  expect(screen.getByRole('button', { name: '9 Mar 2026' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Previous month' })).toBeDisabled();
  await press('Next month', '30 Apr 2026');
  expect(onDatesChange).toHaveBeenLastCalledWith([new Date(2026, 3, 30)]);

  await press('Year 2026');
  expect(screen.getByRole('button', { name: '2025' })).toBeDisabled();
  await press('2027');
  // April 2027 lies beyond the last day.
  await press('31 Jan 2027');
  expect(onDatesChange).toHaveBeenLastCalledWith([new Date(2027, 0, 31)]);
});

test('a format without a day picks months', async () => {
  render(<Picker standalone format="mm/yyyy" minDate={march(20)} disablePreviousYears />);
  expect(screen.getByRole('button', { name: 'Feb 2026' })).toBeDisabled();
  await press('Mar 2026');
  expect(onDatesChange).toHaveBeenLastCalledWith([march(1)]);
  expect(screen.getByRole('button', { name: 'Mar 2026' })).toBeSelected();
});

test('the grid follows a day that its caller chooses', () => {
  const calendar = (date: Date) => (
    <Calendar standalone selectedDates={[date]} onDatesChange={onDatesChange} />
  );
  const { rerender } = render(calendar(march(3)));
  rerender(calendar(new Date(2025, 10, 3)));
  expect(screen.getByRole('button', { name: '3 Nov 2025' })).toBeSelected();
});

test('limits are days of the device, listed days are days in UTC', () => {
  // Five hours behind UTC.
  for (const part of ['FullYear', 'Month', 'Date'] as const) {
    jest.spyOn(Date.prototype, `get${part}`).mockImplementation(function (this: Date) {
      return new Date(this.getTime() - 5 * 3_600_000)[`getUTC${part}`]();
    });
  }
  const midnight = (day: number) => new Date(Date.UTC(2026, 2, day, 5));
  const evening = (day: number) => new Date(midnight(day).getTime() + 20 * 3_600_000);
  const disabledOf = (limits: Parameters<typeof isDateDisabled>[1]) =>
    [22, 23, 24, 25].filter((day) => isDateDisabled(midnight(day), limits));

  expect(disabledOf({ minDate: evening(23), maxDate: midnight(24) })).toEqual([22, 25]);
  expect(disabledOf({ disabledDates: [new Date('2026-03-24')] })).toEqual([24]);
  expect(disabledOf({ maxDate: evening(24), disabledDates: [] })).toEqual([25]);
  jest.restoreAllMocks();
});

const [strong, pale] = [tessel.color('fill/active/primary'), tessel.color('fill/active/secondary')];
test.each([
  [{ selected: false }, {}],
  [{ selected: false, range: 'in-range' }, { backgroundColor: pale }],
  [{ selected: true }, { backgroundColor: strong, borderRadius: 12 }],
  [
    { selected: true, range: 'range-start' },
    { backgroundColor: strong, borderTopLeftRadius: 12, borderBottomLeftRadius: 12 },
  ],
  [
    { selected: true, range: 'range-end' },
    { backgroundColor: strong, borderTopRightRadius: 12, borderBottomRightRadius: 12 },
  ],
] as const)('a cell that is %j has the style %j', (state, style) => {
  expect(getDateStyle(tessel, state)).toEqual(style);
});

test.each([
  ['decade', 10, undefined, 2020, 2029],
  ['decade', 20, 2026, 2020, 2039],
  ['decade', 10, 2018, 2018, 2029],
  ['fluid', 72, 1990, 1990, 2061],
] as const)(
  'the years by %s, %i of them and from %s, are %i to %i',
  (mode, count, earliest, first, last) => {
    const years = yearsOf(mode, count, earliest);
    expect([years[0], years.at(-1), years.length]).toEqual([first, last, last - first + 1]);
  },
);
