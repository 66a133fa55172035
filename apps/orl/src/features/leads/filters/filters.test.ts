import {
  constructCheckBoxData,
  FILTER_INITIAL_STATE,
  type FilterState,
} from '@orl/domain/lead/FilterState';
import { calFilterCounter, getUpdatedFilterParams } from '@orl/domain/lead/filterParams';
import type { NewLead } from '@orl/domain/lead/Lead';
import type { SearchPreferences } from '@orl/domain/lead/SearchPreferences';
import { getFilterAnalyticsPayload } from './getFilterAnalyticsPayload';
import { getUpdatedFilterState } from './getUpdatedFilterState';
import { isLeadMatchingFilters } from './isLeadMatchingFilters';
import { press } from './LeadFilter';

/** The options with these ids, each in its group. */
const choose = (ids: string, unread = false): FilterState => {
  const chosen = ids.split(' ');
  const check = (options: FilterState['role']) =>
    options.map((option) => ({ ...option, checked: chosen.includes(option.id) }));
  const { leadQuality, leadType, role, source } = FILTER_INITIAL_STATE;
  return {
    leadQuality: check(leadQuality),
    leadType: check(leadType),
    role: check(role),
    source: check(source),
    unread,
  };
};

test.each([
  ['', false, {}, 0],
  ['', true, { unread: 'NEW' }, 1],
  ['hot others', false, { leadQuality: 'HOT,COLD,NEW,OLD' }, 1],
  ['agent consumer', false, {}, 1],
  [
    'agent active call email',
    true,
    { role: 'AGENT', leadType: 'ACTIVE_LISTING', source: 'EMAIL,CALL', unread: 'NEW' },
    4,
  ],
])('"%s", unread only: %s, asks for %j', (ids, unread, params, count) => {
  const filterState = choose(ids, unread);
  expect(getUpdatedFilterParams(filterState)).toEqual(params);
  expect(calFilterCounter(filterState)).toBe(count);
});

test.each([
  [
    ['HOT', 'OTHERS'],
    ['hot', 'others'],
  ],
  ['WARM', ['warm']],
  [['COLD'], []],
  [['hot'], []],
  [undefined, []],
])('a link with the qualities %j chooses %j', (codes, expected) => {
  const { leadQuality, unread } = getUpdatedFilterState(choose('warm', true), codes);
  expect(leadQuality.filter(({ checked }) => checked).map(({ id }) => id)).toEqual(expected);
  expect(unread).toBe(true);
});

const nothing: SearchPreferences = {
  tabIndex: 0,
  tabKey: 'Listing',
  selectedListing: null,
  selectedEnquirer: null,
};
const lead: NewLead = {
  consumerEmail: 'hana@mail.example',
  listingId: 7,
  latestLeadQuality: 'NEW',
  leadType: 'agent_listing',
  role: 'CONSUMER',
  leadSourceAction: 'whatsapp',
  isRead: false,
};

test.each<[string, Partial<SearchPreferences>, string, Partial<NewLead>, boolean]>([
  ['no filter', {}, '', {}, true],
  ['all filters', { selectedListing: { id: '7' } }, 'others active consumer whatsapp', {}, true],
  ['another quality', {}, 'hot', {}, false],
  ['another source', {}, 'call', {}, false],
  ['a filter for what is not known', {}, 'agent consumer', { role: null }, false],
  ['another listing', { selectedListing: { id: '8' } }, '', {}, false],
  ['another enquirer', { selectedEnquirer: { email: 'x@mail.example' } }, '', {}, false],
  ['a lead that is read', {}, '', { isRead: true }, false],
])('with %s, a new lead belongs to the list or not', (_, search, ids, changes, expected) => {
  const filterState = choose(ids, true);
  const isMatching = (events: NewLead[]) =>
    isLeadMatchingFilters(events, { ...nothing, ...search }, filterState);
  expect(isMatching([{ ...lead, ...changes }])).toBe(expected);
  expect(isMatching([])).toBe(false);
});

test('analytics learn what was chosen', () => {
  const search = { ...nothing, selectedEnquirer: { name: 'Hana' } };
  expect(getFilterAnalyticsPayload(choose('others active agent call'), search)).toEqual({
    lead_quality: ['COLD,NEW,OLD'],
    lead_type: ['active_listing'],
    enquirer_type: ['AGENT'],
    via: ['CALL'],
    status: 'All',
    free_text_search: '',
    search_category: 'Enquirer',
  });
});

test('"All" is never checked beside others, and never missing when nothing else is', () => {
  const options = constructCheckBoxData([
    ['all', '', 'All'],
    ['a', 'A', 'A'],
    ['b', 'B', 'B'],
  ]);
  const seen: string[] = [];
  ['a', 'b', 'a', 'a', 'b', 'all'].reduce((current, id) => {
    const next = press(current, id);
    seen.push(next.flatMap((option) => (option.checked ? option.id : [])).join());
    return next;
  }, options);
  expect(seen).toEqual(['a', 'all', 'a', 'all', 'b', 'all']);
});
