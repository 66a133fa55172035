/*
 * Checks the time helpers for events: the formatted texts, the half-hour slots on offer and the
 * order of a list of events. Days are written as DD-MM-YYYY and slots as HH:mm:ss, both in
 * Singapore time.
 */
import { formatEventTime } from './formatEventTime';
import { nextFirst } from './nextFirst';
import { endSlotsOf, formatDateToDDMMYYYY, singaporeToday, slotLabel, startSlotsOf } from './slots';

// The end is left out when the fifth argument is false or the end time is empty. A date may carry
// its own time after a space, and an unreadable one leaves only the zone.
test.each<[Parameters<typeof formatEventTime>, string]>([
  [
    ['05-03-2025', '14:30:00', '05-03-2025', '16:00:00'],
    'Mar 5, 2025, 2:30 PM - Mar 5, 2025, 4:00 PM (SGT)',
  ],
  [['05-03-2025', '14:30:00', '05-03-2025', '16:00:00', false], 'Mar 5, 2025, 2:30 PM (SGT)'],
  [['05-03-2025 09:15:00', '09:15:00'], 'Mar 5, 2025, 9:15 AM (SGT)'],
  [['05-03-2025', '00:05:00', '06-03-2025', ''], 'Mar 5, 2025, 12:05 AM (SGT)'],
  [['soon', ''], ' (SGT)'],
])('an event at %j is on %s', (time, text) => {
  expect(formatEventTime(...time)).toBe(text);
});

test.each([
  ['', ''],
  ['00:30:00', '12:30 AM (SGT)'],
  ['12:00:00', '12:00 PM (SGT)'],
  ['13:30:00', '01:30 PM (SGT)'],
])('the slot %j reads %j', (slot, label) => {
  expect(slotLabel(slot)).toBe(label);
});

describe('in Singapore', () => {
  afterEach(() => jest.useRealTimers());

  // A day has 48 slots. At 10:10 the 21 slots from 00:00 to 10:00 are over, which leaves 27. A
  // slot that begins right now is no longer offered, so 23:30 leaves none.
  test.each([
    ['10:10', '2030-05-06T02:10:00Z', '10:30:00', 27],
    ['10:40', '2030-05-06T02:40:00Z', '11:00:00', 26],
    ['23:30', '2030-05-06T15:30:00Z', undefined, 0],
    ['10 minutes into the next day', '2030-05-06T16:10:00Z', '00:30:00', 47],
  ])('at %s an event of today can begin later', (_, now, first, count) => {
    jest.useFakeTimers({ now: new Date(now) });
    const today = formatDateToDDMMYYYY(singaporeToday());

    const slots = startSlotsOf({ startDate: today });

    expect([slots[0], slots.length]).toEqual([first, count]);
    // Without a start day, the slots are those of today.
    expect(startSlotsOf({})).toEqual(slots);
    expect(startSlotsOf({ startDate: '01-01-2031' })).toHaveLength(48);
  });
});

test('an event ends after it began, and has a last day first', () => {
  // On the start day only slots after 22:30 remain, which are two; the next day offers all 48.
  // Without an end day there are none.
  const start = { startDate: '05-03-2031', startTime: '22:30:00' };

  expect(endSlotsOf(start)).toEqual([]);
  expect(endSlotsOf({ ...start, endDate: '05-03-2031' })).toEqual(['23:00:00', '23:30:00']);
  expect(endSlotsOf({ ...start, endDate: '06-03-2031' })).toHaveLength(48);
});

// Coming events run from the nearest on, past ones from the latest back. The dates must be
// compared as dates: as plain text, 31-12-2020 would rank above 05-01-2021. One start time carries
// a date in front, which must not affect the order.
test('the next event comes first, and what is over last', () => {
  const on = (startDate: string, startTime = '10:00:00') => ({ startDate, startTime });
  const [past, older, soon, later, far] = [
    on('05-01-2021'),
    on('31-12-2020'),
    on('28-02-2090', '09:30:00'),
    on('28-02-2090', '01-01-1970 18:00:00'),
    on('01-01-2091'),
  ];

  expect(nextFirst([far, older, later, past, soon])).toEqual([soon, later, far, past, older]);
});
