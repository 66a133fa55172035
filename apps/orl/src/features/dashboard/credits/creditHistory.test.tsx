import { Analytics } from '@orl/domain/analytics/Analytics';
import { GraphqlProvider } from '@orl/domain/graphql/GraphqlProvider';
import { UserContext } from '@orl/domain/session/useUser';
import { newClient, sandbox, signIn } from '@orl/testing/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { countFilters, pressActivity } from './filters/CreditHistoryFilters';
import { trackFilterAction } from './filters/creditTracking';
import type { UsageFilters } from './history/CreditUsage';
import { useCreditUsage } from './history/useCreditUsage';

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
const filters: UsageFilters = {
  listingId: null,
  dateFrom: daysAgo(60),
  dateTo: daysAgo(0),
  activityGroupCodes: [0],
  creditTypeCode: 0,
};

function open(filtersState?: UsageFilters) {
  const client = newClient();
  const wrapper = ({ children }: PropsWithChildren) => (
    <GraphqlProvider value={client}>
      <UserContext value={{ user: { id: '1001' } }}>{children}</UserContext>
    </GraphqlProvider>
  );
  return renderHook(useCreditUsage, { initialProps: filtersState, wrapper });
}
const asked = () =>
  sandbox.requests
    .filter(({ line }) => line.endsWith(' creditUsage'))
    .map(({ body }) => JSON.parse(body));

beforeEach(() => signIn());

test('each entry is there once, under its day, however often the end is reached', async () => {
  const { result } = open(filters);
  await act(() => result.current.fetchCreditUsage());
  await act(async () => {
    const { fetchMoreCreditUsage } = result.current;
    await Promise.all([fetchMoreCreditUsage(), fetchMoreCreditUsage()]);
  });

  const { rawData, formattedData } = result.current.creditUsage;
  expect(new Set(rawData.map(({ date }) => date)).size).toBe(40);
  expect(rawData).toHaveLength(40);
  expect(new Set(formattedData.map(({ title }) => title)).size).toBe(formattedData.length);
  expect(asked()[0].query).not.toContain('listingPreviewLink');
});

test('an answer for earlier filters does not join the list', async () => {
  const { result, rerender } = open(filters);
  sandbox.faults.order({ request: 'creditUsage$', hold: true });
  const first = result.current.fetchCreditUsage();
  await waitFor(() => expect(asked()).toHaveLength(1));
  rerender({ ...filters, creditTypeCode: 4 });
  await act(() => result.current.fetchCreditUsage());
  sandbox.faults.release();
  await act(() => first);

  const types = result.current.creditUsage.rawData.map(({ creditType }) => creditType?.code);
  expect(new Set(types)).toEqual(new Set([4]));
});

test('an account that has expired can be renewed', async () => {
  const { result } = open();
  const errors = [{ message: '', statusCode: 403, errors: ['EXPIRY_CUSTOMER'] }];
  sandbox.faults.order({ request: 'creditUsage$', status: 200, body: { data: null, errors } });
  await act(() => result.current.fetchCreditUsage());
  expect(result.current.accountExpired).toBe(true);
  await act(() => result.current.fetchCreditUsage());
  expect(result.current).toMatchObject({ accountExpired: false, error: undefined, loading: false });
});

test.each([
  [[0], 2, [2]],
  [[2], 3, [2, 3]],
  [[2], 2, [0]],
  [[2, 3], 0, [0]],
  [[0], 0, [0]],
])('of the activities %j a press on %s leaves %j', (codes, pressed, left) => {
  expect(pressActivity(codes, pressed)).toEqual(left);
});

test('counts the filters that are not as usual', () => {
  const usual = { ...filters, dateFrom: new Date().toISOString() };
  expect(countFilters(usual)).toBe(1);
  expect(
    countFilters({
      listingId: '7',
      dateFrom: daysAgo(9),
      dateTo: daysAgo(5),
      activityGroupCodes: [1],
      creditTypeCode: 2,
    }),
  ).toBe(5);
});

test('analytics learn the codes in their order, with their names', () => {
  const log = jest.spyOn(Analytics, 'logEvent').mockImplementation();
  trackFilterAction({
    listingId: null,
    activity: [
      { id: 2, title: 'T2' },
      { id: 10, title: 'T10' },
    ],
    activityIndices: [10, 2, 3],
    creditTypes: ['All', 'N1'],
    creditTypeIndex: 1,
  });
  expect(log.mock.calls[0]?.[1].creditReporting).toMatchObject({
    credit_reporting_activities: '2:T2,3:,10:T10',
    credit_reporting_credit_type: '1:N1',
  });
});
