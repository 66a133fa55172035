import type { Lead } from '@orl/domain/lead/Lead';
import { groupDataBySections, mergeDataWithSections, updateDataInSections } from './leadSections';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 10, 9, 30) }));
afterEach(() => jest.useRealTimers());

const lead = (id: string, updatedDate?: string | null): Lead => ({
  id,
  updatedDate,
  isRead: false,
});
const idsOf = (sections: { title: string; data: Lead[] }[]) =>
  sections.map(({ title, data }) => [title, data.map(({ id }) => id).join()]);

test('leads lie in sections by their day, however the service writes it', () => {
  const sections = groupDataBySections([
    lead('midnight', '2026-12-10 00:00:00.000000'),
    lead('evening', '2026-12-09T23:59:59'),
    lead('week', '2026-12-03T00:00:00'),
    lead('older', '2026-12-02T23:59:59'),
    lead('ahead', '2026-12-11T08:00:00'),
    lead('unreadable', 'yesterday'),
    lead('undated', null),
    lead('absent'),
  ]);
  expect(idsOf(sections)).toEqual([
    ['Today', 'midnight'],
    ['Yesterday', 'evening'],
    ['This Week', 'week,ahead'],
    ['Older', 'older'],
  ]);
});

test('a further page adds what is not held yet', () => {
  const first = mergeDataWithSections([], [lead('a', '2026-12-10T08:00'), lead('b', '2026-12-09')]);
  const read = updateDataInSections(first, 'b');
  const both = mergeDataWithSections(read, [
    lead('b', '2026-12-09'),
    lead('c', '2026-12-09T07:00'),
    lead('d', '2026-11-01'),
  ]);
  expect(idsOf(both)).toEqual([
    ['Today', 'a'],
    ['Yesterday', 'c,b'],
    ['Older', 'd'],
  ]);
  expect(both[1]?.data[1]?.isRead).toBe(true);
  expect(mergeDataWithSections(both, [])).toEqual(both);
});
