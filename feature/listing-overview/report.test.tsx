import { initializeI18n } from '@core/i18n';
import { FakeServices } from '@core/services/testing/FakeServices';
import { SheetProvider } from '@core/sheets';
import { setUpContainer } from '@core/usecase';
import { SegmentProvider, segmentClient } from '@platform/analytics';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { createStore, Provider } from 'jotai';
import { Text } from 'react-native';
import {
  ListingOverviewNavigator,
  type ListingOverviewNavigatorProps,
} from './ListingOverviewNavigator';

require('@shopify/flash-list/jestSetup');

let services: FakeServices;

const host = {
  onBack: jest.fn(),
  onViewInsights: jest.fn(),
  showExportError: jest.fn(),
  showFeedbackSuccess: jest.fn(),
};

const Stack = createNativeStackNavigator();
const Insights = ({ route }: { route: { params?: object } }) => (
  <Text>{`Insights ${JSON.stringify(route.params)}`}</Text>
);

function open(props: Partial<ListingOverviewNavigatorProps> = {}) {
  const store = createStore();
  setUpContainer(store, services.container());
  return render(
    <Provider store={store}>
      <SheetProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Report">
              {() => <ListingOverviewNavigator agentId="7" packageType="" {...host} {...props} />}
            </Stack.Screen>
            <Stack.Screen name="Insights" component={Insights} />
          </Stack.Navigator>
        </NavigationContainer>
      </SheetProvider>
    </Provider>,
  );
}

const path = '/agents/7/listings/performance';
const listing = (listingId: number, propertyName: string) => ({
  listingId,
  propertyName,
  price: 900,
  impression: 0,
});
const report = (...data: object[]) => ({ data, total: data.length });

beforeEach(async () => {
  jest.clearAllMocks();
  await initializeI18n('en-SG');
  services = new FakeServices();
  services.answers[path] = () => report(listing(1, 'Parkway Crest'));
});

test('a visit counts once, though the report is built anew for the package', async () => {
  const track = jest.fn(async (_event: string, _properties?: object) => {});
  const store = createStore();
  setUpContainer(store, services.container());
  const reportFor = (packageType?: string) => (
    <Provider store={store}>
      <SegmentProvider client={{ ...segmentClient, track }}>
        <SheetProvider>
          <NavigationContainer>
            <ListingOverviewNavigator
              key={packageType ?? ''}
              agentId="7"
              packageType={packageType ?? ''}
              isPackageKnown={packageType !== undefined}
            />
          </NavigationContainer>
        </SheetProvider>
      </SegmentProvider>
    </Provider>
  );
  const { rerender } = render(reportFor());
  await screen.findByText('Parkway Crest');
  expect(track).not.toHaveBeenCalled();

  rerender(reportFor('GOLD'));
  await screen.findByText('Parkway Crest');
  expect(track.mock.calls).toEqual([
    [
      'unified_alp',
      expect.objectContaining({
        action: 'view_alo',
        metaData: expect.objectContaining({ packageType: 'GOLD' }),
      }),
    ],
  ]);
});

test('the newest choice shows, whatever comes late', async () => {
  let answerLate = (_answer: unknown) => {};
  const late = new Promise<unknown>((resolve) => {
    answerLate = resolve;
  });
  services.answers[path] = ({ searchParams }) =>
    searchParams.sortBy === 'views' ? report(listing(2, 'Most viewed')) : late;
  open();

  fireEvent.press(await screen.findByText('Most Recent'));
  fireEvent.press(await screen.findByText('Most Views'));
  await screen.findByText('Most viewed');
  answerLate(report(listing(1, 'Most recent one')));
  await late;

  expect(screen.queryByText('Most recent one')).toBeNull();
  expect(screen.getByText('Showing 1 result')).toBeTruthy();
});

test('an agent without listings reads that there are none', async () => {
  services.answers[path] = () => ({ data: null, total: 0 });
  open();

  expect(await screen.findByText('No data available')).toBeTruthy();
  expect(screen.getByText('Showing 0 results')).toBeTruthy();
});

test('rows that did not load are asked for again', async () => {
  const answer = services.answers[path];
  services.answers = {};
  open();
  const retry = await screen.findByText('Retry');

  services.answers = { [path]: answer ?? report };
  fireEvent.press(retry);

  expect(await screen.findByText('Parkway Crest')).toBeTruthy();
});

test('a listing leads to its insights, by the callback of the host or by its route', async () => {
  const openInsights = async () => {
    fireEvent.press(await screen.findByTestId('performance-listing-card-1'));
    expect(await screen.findByText('S$ 900')).toBeTruthy();
    await act(async () => fireEvent.press(screen.getByText('View Performance Insights')));
  };
  const { unmount } = open();
  await openInsights();
  expect(host.onViewInsights).toHaveBeenCalledWith({ listingId: 1, price: 900 });
  unmount();

  host.onViewInsights.mockClear();
  const getParams = async ({ listingId }: { listingId: number }) => ({ id: `L${listingId}` });
  open({ viewInsightsRoute: { name: 'Insights', getParams } });
  await openInsights();

  expect(await screen.findByText('Insights {"id":"L1"}')).toBeTruthy();
  expect(host.onViewInsights).not.toHaveBeenCalled();
});

test.each([
  ['1200000', 'S$ 1,200,000'],
  ['S$ 1.2M', 'S$ 1.2M'],
  [{ value: 1_200_000, pretty: 'S$ 1,200,000' }, 'S$ 1,200,000'],
])('a service that writes the price as %j is understood', async (price, shown) => {
  const region = { code: 'C', name: 'Central' };
  services.answers[path] = () => report({ ...listing(1, 'Parkway Crest'), price, region });
  open();
  fireEvent.press(await screen.findByTestId('performance-listing-card-1'));
  expect(await screen.findByText(shown)).toBeVisible();
  expect(screen.queryByText('Region:')).toBeNull();
});

test('the report is narrowed to a place, and widened again', async () => {
  const places = [{ objectId: 3, objectType: 'DISTRICT', displayText: 'Marina Bay' }];
  services.answers['/autocomplete'] = ({ searchParams }) =>
    searchParams.query === 'bay' ? places : [];
  open();
  fireEvent.press(
    await screen.findByLabelText('Search by city, project or building names', { exact: false }),
  );
  fireEvent.changeText(await screen.findByPlaceholderText('Search anywhere'), 'bey');
  expect(await screen.findByRole('alert')).toHaveTextContent('No results found');
  fireEvent.changeText(screen.getByPlaceholderText('Search anywhere'), ' bay ');
  fireEvent.press(await screen.findByText('DISTRICT'));

  expect(await screen.findByText('Listings in Marina Bay')).toBeTruthy();
  expect(services.queriesTo('/autocomplete')).toMatchObject([
    { query: 'bey', page: 1 },
    { query: 'bay', page: 1 },
  ]);
  expect(services.queriesTo(path).at(-1)).toMatchObject({
    searchQuery: 'Marina Bay',
    objectType: 'DISTRICT',
  });

  fireEvent.press(screen.getByLabelText('Clear'));

  expect(await screen.findByText('All Listings')).toBeTruthy();
  expect(services.queriesTo(path).at(-1)).not.toHaveProperty('searchQuery');
});

test('a custom period is asked for once both of its days are chosen', async () => {
  const lastMonth = dayjs().subtract(1, 'month');
  const press = async (day: number) =>
    fireEvent.press(await screen.findByLabelText(lastMonth.date(day).format('D MMMM YYYY')));
  open();
  fireEvent.press(await screen.findByText('Past 30 Days'));
  fireEvent.press(await screen.findByText('Custom Range'));

  await press(10);
  await press(3); // begins anew
  fireEvent.press(screen.getByText('Apply'));
  expect(services.queriesTo(path)).toHaveLength(1);
  await press(8);
  fireEvent.press(screen.getByText('Apply'));

  await waitFor(() =>
    expect(services.queriesTo(path).at(-1)).toMatchObject({
      fromDate: lastMonth.format('YYYY-MM-03'),
      toDate: lastMonth.format('YYYY-MM-08'),
    }),
  );
});

test('the host says when there is no file', async () => {
  open();

  fireEvent.press(await screen.findByText('Export to Excel'));

  await waitFor(() => expect(host.showExportError).toHaveBeenCalledTimes(1));
});

test('feedback that was not taken can be sent again; then nobody asks for more', async () => {
  open();
  fireEvent.press(await screen.findByText('Share your thoughts'));
  fireEvent.press(await screen.findByLabelText('Good'));
  fireEvent.changeText(screen.getByPlaceholderText('What went well?'), 'The filters');
  fireEvent.press(screen.getByText('Submit feedback'));
  await screen.findByText(/could not be sent/);
  expect(host.showFeedbackSuccess).not.toHaveBeenCalled();

  services.answers['/feedback'] = () => ({});
  fireEvent.press(screen.getByText('Submit feedback'));

  await waitFor(() => expect(host.showFeedbackSuccess).toHaveBeenCalledTimes(1));
  expect(services.requests.at(-1)?.json).toMatchObject({ comment: 'The filters' });
  await waitFor(() => expect(screen.queryByText('Share your thoughts')).toBeNull());
});
