import { Config } from '@core/env';
import type { Country } from '@vd/base/constants/markets';
import dayjs from 'dayjs';
import { getForecastedCreditsUsageByListing } from './creditForecast';
import { getFooter } from './getFooter';
import {
  convertSchedules,
  createDefaultDuration,
  getCurrentTimeCeiledToInterval,
  getFocusedTabIndex,
  getNextRepost,
  getNextScheduleDate,
  getSchedulesCount,
} from './schedules';

/** A Monday. */
const now = '2026-05-04T12:00:30';
const written = 'YYYY-MM-DD HH:mm';

beforeEach(() => jest.useFakeTimers({ now: new Date(now) }));
afterEach(() => jest.useRealTimers());

const weekly = [{ days: [1, 3], times: ['09:00', '18:00'] }];

test.each<[string, [start: string, end: string], boolean, number | undefined, number]>([
  ['from now', [now, '2026-05-11T23:59'], false, undefined, 5],
  ['from a later day', ['2026-05-06T00:00', '2026-05-11T23:59'], false, undefined, 4],
  ['as a change, from the past', ['2026-05-04T08:00', '2026-05-05T23:59'], true, undefined, 2],
  ['to before its start', ['2026-05-06T00:00', '2026-05-05T00:00'], false, undefined, 0],
  ['to nowhere', [now, 'soon'], false, undefined, 0],
  ['every 14 days for 27', [now, '2026-05-31T23:59'], false, 14, 1],
  ['every 14 days for 28', [now, '2026-06-01T23:59'], false, 14, 2],
  ['every 0 days', [now, '2026-06-01T23:59'], false, 0, 0],
])('a plan %s takes its reposts', (_, [start, end], isEditing, interval, count) => {
  const plan = { start: dayjs(start), end: dayjs(end), schedules: weekly };

  expect(getForecastedCreditsUsageByListing(2, plan, isEditing, interval)).toEqual({
    cost: 2 * count,
    count,
  });
});

test('a plan of the service is edited by weekday, of which the last entry counts', () => {
  const selected = convertSchedules([
    { days: [0], times: ['09:00'] },
    { days: [0, 2], times: ['18:00', '19:30'] },
  ]);

  expect(Object.keys(selected)).toEqual(['SUNDAY']);
  expect(selected.SUNDAY?.scheduleTimes.map((time) => dayjs(time).format('HH:mm'))).toEqual([
    '18:00',
    '19:30',
  ]);
  expect(getSchedulesCount({ ...selected, MONDAY: undefined })).toBe(2);
});

test.each([
  ['2026-05-04', '2026-05-04 18:00'],
  ['2026-05-05', undefined],
  ['2026-05-06', '2026-05-06 09:00'],
  ['2026-04-27', undefined],
])('on %s the next repost is at %s', (day, next) => {
  const found = getNextScheduleDate({ schedules: weekly }, dayjs(day), dayjs());
  expect(found?.format(written)).toBe(next);
  expect(getNextScheduleDate({}, dayjs(day), dayjs())).toBeUndefined();
});

test.each([
  [undefined, '2026-05-30', '2026-05-04 18:00'],
  [undefined, '2026-05-04T17:00', undefined],
  [14, '2026-05-30', '2026-05-16 08:00'],
  [30, '2026-05-30', undefined],
])('every %s days until %s, the next repost is on %s', (interval, end, next) => {
  const duration = { start: dayjs('2026-05-02T08:00'), end: dayjs(end) };

  const found = getNextRepost(
    convertSchedules([{ days: [1], times: ['18:00'] }]),
    duration,
    interval,
  );

  expect(found?.format(written)).toBe(next);
});

test.each<[Country, object]>([
  ['sg', {}],
  ['th', { 0: '2026-05-10 23:59', 1: '2026-05-10 23:59', 2: '2026-06-03 23:59' }],
])('in %s the periods end at first on %j', (country, ends) => {
  jest.replaceProperty(Config, 'COUNTRY', country);
  const durations = Object.entries(createDefaultDuration(1) ?? {});

  expect(
    Object.fromEntries(durations.map(([tab, one]) => [tab, one?.end.format(written)])),
  ).toEqual(ends);
});

test('a time is offered in steps of five minutes, and a plan finds its tab', () => {
  expect(getCurrentTimeCeiledToInterval().format('HH:mm:ss')).toBe('12:00:30');
  jest.setSystemTime(new Date('2026-05-04T23:57:10'));
  expect(getCurrentTimeCeiledToInterval().format('DD HH:mm:ss')).toBe('05 00:00:10');
  expect([14, 30, 7, null].map(getFocusedTabIndex)).toEqual([1, 2, 0, 0]);
});

const state = {
  isSummary: false,
  isRepostEditCompleted: false,
  isEditingAutoRepost: false,
  isRecurring: false,
  hasEnoughCredits: true,
};

test.each<[Country, Partial<typeof state>, text: string, action: string, isEnabled: boolean]>([
  ['sg', {}, 'auto_repost.schedule_now', 'create', true],
  ['sg', { hasEnoughCredits: false }, 'auto_repost.schedule_now', 'create', false],
  ['sg', { isEditingAutoRepost: true }, 'auto_repost.stop', 'stop', true],
  ['sg', { isEditingAutoRepost: true, isSummary: true }, 'common.done', 'finish', true],
  [
    'sg',
    { isEditingAutoRepost: true, isRepostEditCompleted: true },
    'auto_repost.stop',
    'stop',
    true,
  ],
  [
    'th',
    { isEditingAutoRepost: true, isRepostEditCompleted: true },
    'auto_repost.schedule_now',
    'finish',
    true,
  ],
  ['th', { isSummary: true, isRecurring: true }, 'auto_repost.stop', 'stop', true],
])('in %s the button of a plan with %j says %s', (country, change, text, action, isEnabled) => {
  jest.replaceProperty(Config, 'COUNTRY', country);

  expect(getFooter({ ...state, ...change })).toEqual({ text, action, isEnabled });
});
