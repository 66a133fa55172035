import { network } from '@platform/network';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import type { AppStore } from '@vd/domain/AppStore';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { fillLeads, leadsOf, receiveLead } from '../../../../../../sandbox/data/leads';
import { listingsOf } from '../../../../../../sandbox/data/listings';
import type { LeadFilters } from '../filters/leadFilters';
import type { Lead } from '../Lead';
import type { LeadsService } from './LeadsService';

let store: AppStore;
let leads: LeadsService;

beforeEach(async () => {
  jest.restoreAllMocks();
  store = await launchWithAgent();
  leads = store.leads;
});

const list = '/lead-management/leads\\?';
const shown = () => leads.data.flatMap(({ data }) => data);
const ids = () => shown().map(({ leadId }) => leadId);
const qualities = () => [...new Set(shown().map(({ leadInsights }) => leadInsights?.leadQuality))];

/** The queries of the list, as sent. */
const queries = () =>
  sandbox.requests
    .filter(({ line }) => line.includes('/leads?'))
    .map(({ line }) => new URLSearchParams(line.split('?')[1]));

const requested = async (amount: number) => {
  while (queries().length < amount) await new Promise(setImmediate);
};

test.each<[string, Partial<LeadFilters>, string]>([
  ['nothing', {}, ''],
  ['one role', { role: ['AGENT'] }, 'role=AGENT'],
  ['both roles', { role: ['AGENT', 'CONSUMER'] }, ''],
  ['an intent', { leadIntent: ['SELL'] }, 'type=AGENT_PROFILE&leadIntent=SELL'],
  [
    'an intent and a type',
    { leadIntent: ['SELL'], 'lead-type': ['ACTIVE_LISTING'] },
    'type=ACTIVE_LISTING,AGENT_PROFILE&leadIntent=SELL',
  ],
  ['co-broke leads', { platform: ['COBROKE_TRENDWELL'] }, 'isCoBrokeLead=true'],
  [
    'several of each',
    { 'lead-quality': ['HOT', 'COLD,NEW,OLD'], status: ['NEW'], labels: ['1', '2'] },
    'quality=HOT,COLD,NEW,OLD&status=NEW&labels=1,2',
  ],
])('the filter for %s is sent as it should be', async (_, filters, expected) => {
  await leads.applyFilters(filters);

  const query = decodeURIComponent(`${queries()[0]}`);
  const common = 'locale=en&region=sg&agentId=1001&page=1&pageSize=20';
  expect(query).toBe([common, expected].filter(Boolean).join('&'));
});

test('the list is read page by page, each lead once', async () => {
  await leads.fetchLeads(true);
  expect([ids().length, leads.initialLoaded]).toEqual([20, true]);
  receiveLead(sandbox.world);

  while (leads.paginationInfo.hasNext) await leads.loadMoreLeads();
  await leads.loadMoreLeads();

  expect(new Set(ids()).size).toBe(leads.searchOptions.count - 1);
  expect(ids()).toHaveLength(leads.searchOptions.count - 1);
  expect(queries()).toHaveLength(Math.ceil(leads.searchOptions.count / 20));
});

test('of two quick filters the last one is shown, whichever answer is late', async () => {
  await leads.fetchLeads();
  sandbox.faults.order({ request: list, hold: true });
  const hot = leads.setQuickFilters('lead-quality', ['HOT']);
  await requested(2);

  await leads.setQuickFilters('lead-quality', ['WARM']);
  const warm = ids();
  sandbox.faults.release();
  await hot;

  expect([ids(), qualities(), leads.totalFilterCount]).toEqual([warm, ['WARM'], 1]);
  expect([leads.isRefreshing, leads.appliedFilter, leads.fetchInfo.loading]).toEqual([
    false,
    false,
    false,
  ]);
});

test('a further page is not added to another list', async () => {
  await leads.fetchLeads();
  sandbox.faults.order({ request: list, hold: true });
  const more = leads.loadMoreLeads();
  await requested(2);
  expect(leads.isFetchMore).toBe(true);

  await leads.setQuickFilters('role', ['AGENT']);
  sandbox.faults.release();
  await more;

  expect(shown().every(({ leadInsights }) => leadInsights?.role === 'AGENT')).toBe(true);
  expect([leads.isFetchMore, leads.isOutdated]).toEqual([false, false]);
});

test.each<[string, boolean, () => unknown]>([
  ['no answer comes', true, () => sandbox.faults.order({ request: list, drop: true })],
  ['the service is out of order', true, () => sandbox.faults.order({ request: list, status: 503 })],
  [
    'there is no network',
    true,
    () =>
      jest
        .spyOn(network, 'state')
        .mockResolvedValueOnce({ isConnected: false, isInternetReachable: false }),
  ],
  ['the request is refused', false, () => sandbox.faults.order({ request: list, status: 404 })],
  [
    'the answer is a refusal',
    false,
    () => sandbox.faults.order({ request: list, status: 200, body: { isSuccess: false } }),
  ],
])('when %s the old leads count as outdated; trying again is offered: %s', async (...row) => {
  const [, isOffered, order] = row;
  const navigate = jest.spyOn(NavigationService, 'navigate');
  await leads.fetchLeads();
  const before = ids();
  order();

  await leads.setQuickFilters('lead-quality', ['HOT']);

  expect([ids(), leads.isOutdated, leads.isRefreshing]).toEqual([before, true, false]);
  expect(navigate).toHaveBeenCalledTimes(isOffered ? 1 : 0);

  const [[, params] = []] = navigate.mock.calls;
  const { onTryAgain = () => leads.fetchLeads() }: { onTryAgain?: () => void } = params ?? {};
  await onTryAgain();
  expect([qualities(), leads.isOutdated]).toEqual([['HOT'], false]);
});

test('a list that could not be refreshed can be continued, or refreshed again', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate');
  await leads.fetchLeads();
  sandbox.faults.order({ request: list, status: 503 });
  await leads.refreshLeads();

  await leads.loadMoreLeads();
  expect(ids()).toHaveLength(40);

  const { onTryAgain }: { onTryAgain?: () => void } = navigate.mock.lastCall?.[1] ?? {};
  await onTryAgain?.();
  expect(ids()).toHaveLength(20);

  sandbox.faults.order({ request: list, status: 503 });
  await leads.setQuickFilters('lead-quality', ['HOT']);
  sandbox.faults.order({ request: list, status: 503 });
  await leads.setQuickFilters('lead-quality', []);
  await leads.loadMoreLeads();
  expect(ids()).toHaveLength(40);
});

describe('a new lead', () => {
  const arrive = (options?: Parameters<typeof receiveLead>[1]) =>
    JSON.parse(JSON.stringify(receiveLead(sandbox.world, options)));

  test('takes its place among 2,000 without touching the others', async () => {
    fillLeads(sandbox.world, 2000);
    while (!leads.fetchInfo.loaded || leads.paginationInfo.hasNext) await leads.fetchLeads();
    expect(ids()).toHaveLength(2000);
    const [before, sections] = [shown(), leads.data];
    const lead = arrive();

    expect(leads.addNewLead(lead)).toBe(true);

    expect(shown()).toEqual([lead, ...before]);
    // Today's; there may have been none yet.
    expect(leads.data.filter((section) => !sections.includes(section))).toEqual([leads.data[0]]);
    expect(leads.searchOptions.count).toBe(2001);

    const again = { ...shown()[500], updatedOn: new Date().toISOString() } as typeof lead;
    leads.addNewLead(again);
    expect([ids()[0], ids().length, leads.searchOptions.count]).toEqual([again.leadId, 2001, 2001]);
  });

  test('shows only when the agent asks for such leads', async () => {
    const [first, second] = listingsOf(sandbox.world);
    await leads.getListingLeads(first?.id ?? 0);

    expect(leads.addNewLead(arrive({ listingId: second?.id }))).toBe(false);
    expect(leads.addNewLead(arrive({ listingId: first?.id }))).toBe(true);
    await leads.setQuickFilters('status', ['NEW']);
    expect(leads.addNewLead({ ...arrive({ listingId: first?.id }), isRead: true })).toBe(false);
  });

  test('that came in while the list was on its way is not lost', async () => {
    sandbox.faults.order({ request: list, hold: true });
    const load = leads.fetchLeads();
    await requested(1);
    const lead = arrive();
    leads.addNewLead(lead);
    sandbox.faults.release();
    await load;

    expect(ids()).toHaveLength(21);
    expect(ids()[0]).toBe(lead.leadId);
  });

  test('of somebody who had enquired before moves to the top, also when it was missed', async () => {
    await leads.fetchLeads();
    const [first = '', second = '', third = '', ...others] = ids();
    const again = leadsOf(sandbox.world).find(({ leadId }) => leadId === third);
    const contactDate = new Date().toISOString();
    again?.interestHistory.unshift({ contactDate, contactSource: 'CALL' });

    await leads.fetchMissedLeads();

    expect(ids()).toEqual([third, first, second, ...others]);
  });

  test.each([
    ['the list', () => leads.refreshLeads()],
    ['what was missed', () => leads.fetchMissedLeads()],
  ])('of somebody who had enquired before is newer than an answer with %s', async (_, load) => {
    await leads.fetchLeads();
    const [first, second] = shown() as [Lead, Lead];
    const old = { ...second, updatedOn: '2020-01-01T00:00:00Z', isRead: true };
    const body = { isSuccess: true, data: [first, old], pagination: { totalRecords: 2 } };
    sandbox.faults.order({ request: list, hold: true, status: 200, body });
    const loading = load();
    await sandbox.faults.whenHeld();
    const again = { ...second, updatedOn: new Date().toISOString(), isRead: false };
    leads.addNewLead(again);
    sandbox.faults.release();
    await loading;

    expect(shown()[0]).toEqual(again);
  });

  test('leads to a new list when more came in than a page holds', async () => {
    await leads.fetchLeads();
    for (let count = 0; count < 25; count += 1) receiveLead(sandbox.world);

    await leads.fetchMissedLeads();
    while (leads.fetchInfo.loading) await new Promise(setImmediate);

    expect(ids()).toEqual(
      leadsOf(sandbox.world)
        .slice(-20)
        .map(({ leadId }) => leadId)
        .reverse(),
    );
  });
});

test.each<[string, (leadId: string) => Promise<unknown>, object]>([
  [
    'contacted from its card',
    (leadId) => leads.markAsContacted(leadId, 'Call', 'Lead card'),
    { isRead: true, isContacted: true },
  ],
  [
    'contacted from its details',
    (leadId) => leads.markAsContacted(leadId, 'Email', 'Lead details'),
    { isRead: false, isContacted: false },
  ],
  ['read', (leadId) => leads.markAsRead({ leadId }), { isRead: true, isContacted: false }],
])('a lead is %s only once the service says so', async (_, mark, expected) => {
  await leads.applyFilters({ status: ['NEW'] });
  const { unreadLeadCount } = leads;
  const [{ leadId } = { leadId: '' }] = shown();

  sandbox.faults.order({ request: '/mark-as', status: 200, body: { isSuccess: false } });
  expect(await mark(leadId)).not.toBe(true);
  expect(shown()[0]).toMatchObject({ isRead: false, isContacted: false });

  await mark(leadId);
  expect(shown()[0]).toMatchObject(expected);
  while (leads.unreadLeadCount === unreadLeadCount) await new Promise(setImmediate);
});

test('a co-broke enquiry needs the enquirer and an e-mail', async () => {
  await leads.createLead({ consumerUmstid: '1' });
  expect(sandbox.requests).toEqual([]);

  await leads.createLead({ consumerUmstid: '1', consumerEmail: 'mei@example.com', listingId: 7 });
  expect(sandbox.requests[0]).toMatchObject({
    line: 'POST /lead-management/v2/lead-management/leads?region=sg&locale=en',
    body: '{"consumerUmstid":"1","consumerEmail":"mei@example.com","listingId":7}',
  });
});

test('after a logout nothing is left, and a late answer shows nothing', async () => {
  await leads.applyFilters({ 'lead-quality': ['HOT'] }, true);
  sandbox.faults.order({ request: list, hold: true });
  const load = leads.refreshLeads();
  await requested(2);

  store.clearStore();
  sandbox.faults.release();
  await load;

  expect([leads.data, leads.totalFilterCount, leads.totalLeads]).toEqual([[], 0, 0]);
  expect([leads.isRefreshing, leads.fetchInfo.loading, leads.initialLoaded]).toEqual([
    false,
    false,
    true,
  ]);
});
