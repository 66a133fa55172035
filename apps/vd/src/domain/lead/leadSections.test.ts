import type { Lead } from './Lead';
import { findAndUpdateLeadItem, IndexingData, mergeDataWithSections } from './leadSections';

const lead = (leadId: string, updatedOn?: string): Lead => ({
  leadId,
  leadType: 'AGENT_LISTING',
  updatedOn,
  isRead: false,
  isContacted: true,
});
const titles = ({ id }: { id: string }) => id;
const idsOf = (sections: ReturnType<typeof mergeDataWithSections>) =>
  Object.fromEntries(
    sections.map(({ title, data }) => [title, data.map(({ leadId }) => leadId).join()]),
  );

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 10, 12) }));
afterEach(() => jest.useRealTimers());

test('leads stand in sections by age, the newest first', () => {
  const page = [
    lead('undated'),
    lead('may 9', '2024-05-09T23:59:59'),
    lead('may 2', '2024-05-02T23:59:59'),
    lead('may 3', '2024-05-03T00:00:00'),
    lead('morning', '2024-05-10T08:00:00'),
    lead('noon', '2024-05-10T11:00:00'),
  ];

  expect(idsOf(mergeDataWithSections([], page, titles))).toEqual({
    'lead.section.today': 'noon,morning',
    'lead.section.yesterday': 'may 9',
    'lead.section.this.week': 'may 3',
    'lead.section.older': 'may 2,undated',
  });
  expect(mergeDataWithSections(undefined, undefined, titles)).toEqual([]);
});

test('a page adds only leads that are not shown yet', () => {
  const shown = mergeDataWithSections([], [lead('a', '2024-05-10T08:00:00')], titles);
  const read = findAndUpdateLeadItem('a', shown, false, true) ?? [];

  const merged = mergeDataWithSections(
    read,
    [lead('a', '2024-05-10T08:00:00'), lead('b', '2024-05-10T07:00:00')],
    titles,
  );

  expect(idsOf(merged)).toEqual({ 'lead.section.today': 'a,b' });
  expect(merged[0]?.data[0]).toMatchObject({ isRead: true, isContacted: true });
});

test('a new lead leaves the other sections alone, unless a day has passed', () => {
  const shown = mergeDataWithSections(
    [],
    [lead('a', '2024-05-10T08:00:00'), lead('b', '2024-05-09T07:00:00')],
    titles,
  );

  const merged = mergeDataWithSections(shown, [lead('c', '2024-05-10T09:00:00')], titles);
  jest.setSystemTime(new Date(2024, 4, 11, 12));
  const nextDay = mergeDataWithSections(merged, [lead('d', '2024-05-11T09:00:00')], titles);

  expect(idsOf(merged)).toEqual({ 'lead.section.today': 'c,a', 'lead.section.yesterday': 'b' });
  expect(merged[1]).toBe(shown[1]);
  expect(idsOf(nextDay)).toEqual({
    'lead.section.today': 'd',
    'lead.section.yesterday': 'c,a',
    'lead.section.this.week': 'b',
  });
});

test('changing a lead leaves the rest of the list alone', () => {
  const sections = mergeDataWithSections(
    [],
    [lead('a', '2024-05-10T08:00:00'), lead('b', '2024-05-10T07:00:00'), lead('c')],
    titles,
  );

  const changed = findAndUpdateLeadItem('a', sections, false, true);

  expect(changed?.[0]?.data[0]).toEqual({ ...sections[0]?.data[0], isRead: true });
  expect(changed?.[0]?.data[1]).toBe(sections[0]?.data[1]);
  expect(changed?.[1]).toBe(sections[1]);
  expect(findAndUpdateLeadItem('x', sections, true, true)).toBeUndefined();
});

test('every lead knows its place', () => {
  const sections = IndexingData([{ title: 'T', data: [null, lead('a'), undefined, lead('b')] }]);

  expect(sections[0]?.data).toMatchObject([
    { leadId: 'a', index: 0, sectionIndex: 0 },
    { leadId: 'b', index: 1, sectionIndex: 0 },
  ]);
});
