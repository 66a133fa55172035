import { initializeI18n, registerNamespace } from '@core/i18n';
import { FakeServices } from '@core/services/testing/FakeServices';
import { SheetProvider } from '@core/sheets';
import { setUpContainer } from '@core/usecase';
import { type SegmentClient, SegmentProvider, segmentClient } from '@platform/analytics';
import { NavigationContext } from '@react-navigation/native';
import {
  act,
  fireEvent,
  fireEventAsync,
  renderAsync,
  screen,
  waitFor,
} from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { View } from 'react-native';
import { COACHMARK_COMPLETED_KEY, LPI_ONBOARDING_SEEN_KEY } from './constants';
import { getDatePickerBridge } from './period/datePickerBridge';
import { UnifiedLPINavigator } from './UnifiedLPINavigator';
import { UnifiedLPITranslation } from './UnifiedLPITranslation';
import { unifiedLPIStorage } from './unifiedLPIStorage';

jest.mock('@core/sheets/BottomModalWrapper');

const track = jest.fn<Promise<void>, Parameters<SegmentClient['track']>>(async () => {});
const navigation = {
  canGoBack: () => true,
  goBack: jest.fn(),
  navigate: jest.fn(),
  isFocused: () => true,
  addListener: () => () => {},
};
let services: FakeServices;

// A phone has them from its framework.
Object.assign(globalThis, {
  requestIdleCallback: (run: () => void) => setTimeout(run),
  cancelIdleCallback: clearTimeout,
});

const actionsOf = (action: string) =>
  track.mock.calls.filter(([, event]) => JSON.stringify(event).includes(`"${action}"`));

function open(features = {}) {
  const store = createStore();
  setUpContainer(store, services.container());
  return renderAsync(
    <Provider store={store}>
      <SegmentProvider client={{ ...segmentClient, track }}>
        <NavigationContext value={navigation as never}>
          <SheetProvider>
            <UnifiedLPINavigator
              listingId="9"
              agentId="7"
              features={features}
              onNavigateToLeads={() => {}}
            />
          </SheetProvider>
        </NavigationContext>
      </SegmentProvider>
    </Provider>,
  );
}

beforeEach(async () => {
  jest.clearAllMocks();
  await initializeI18n('en-SG');
  await registerNamespace('UnifiedLPI', new UnifiedLPITranslation().resource());
  unifiedLPIStorage.clearAll();
  unifiedLPIStorage.set(LPI_ONBOARDING_SEEN_KEY, true);
  unifiedLPIStorage.set(COACHMARK_COMPLETED_KEY, true);
  services = new FakeServices();
  services.answers = {
    '/v5/listings/9': () => ({ title: { en: 'Sunny flat' } }),
    '/overview': () => ({ overview: { totalImpressions: 4321, totalViews: 30, trendData: [] } }),
    '/leads-count/listings': () => ({
      data: [{ totalLeads: 4, sourceDistribution: [{ source: 'WHATSAPP', count: 3 }] }],
    }),
  };
});

test.each([
  ["Some numbers couldn't be loaded", { '/v5/listings/9': () => ({}) }],
  ["Couldn't load this listing", {}],
])('where it says "%s", one press brings all numbers', async (message, answers) => {
  const all = services.answers;
  services.answers = answers;
  await open();
  await screen.findByText(message);
  expect(screen.queryByTestId('impressions-count')).toBeNull();

  services.answers = all;
  const [retry] = screen.getAllByText('Retry').slice(-1);
  await fireEventAsync.press(retry ?? screen.root);

  expect(await screen.findByTestId('impressions-count')).toHaveTextContent('4,321');
  expect(screen.getByTestId('leads-count')).toHaveTextContent('4');
});

test('the tour turns to numbers that have a breakdown before it explains that', async () => {
  unifiedLPIStorage.remove(COACHMARK_COMPLETED_KEY);
  jest
    .spyOn(View.prototype, 'measure')
    .mockImplementation((report) => report(0, 0, 300, 100, 0, 100));
  await open();
  for (const step of [1, 2, 3]) {
    await screen.findByText(`${step}/4`);
    await fireEventAsync.press(screen.getByText('Next'));
  }

  expect(await screen.findByText('4/4')).toBeVisible();
});

test('a listing without leads has none, which is no failure', async () => {
  services.answers['/leads-count/listings'] = () => ({ data: [] });
  await open();

  expect(await screen.findByTestId('leads-count')).toHaveTextContent('0');
  expect(screen.queryByText("Some numbers couldn't be loaded")).toBeNull();
});

test('a change of the price that names no day does not keep the numbers from showing', async () => {
  const trendData = [{ date: '2024-03-01', impressions: 9 }];
  services.answers['/overview'] = () => ({ overview: { totalImpressions: 9, trendData } });
  services.answers['/price-change'] = () => ({ data: [{ oldPrice: 2, newPrice: 1 }] });
  await open();

  expect(await screen.findByTestId('graph-legend-impressions')).toBeTruthy();
});

test('the newest numbers have no graph of the leads while those of each day are missing', async () => {
  const listingPerformanceSummary = [{ impressions: 9, count: 4 }];
  services.answers['/graphql'] = () => ({
    data: { listingPerformanceSummary, listingRatingCard: {} },
  });
  const { '/overview': overview = () => ({}), ...others } = services.answers;
  services.answers = others;
  await open({ 'lpi-realtime-app': true });
  expect(await screen.findByTestId('graph-legend-impressions')).toBeTruthy();
  expect(screen.queryByText('Retry')).toBeNull();

  await fireEventAsync.press(screen.getByTestId('overview-title-leads'));
  expect(screen.queryByTestId('graph-legend-leads')).toBeNull();

  services.answers['/overview'] = overview;
  await fireEventAsync.press(screen.getByText('Retry'));
  expect(await screen.findByTestId('graph-legend-leads')).toBeTruthy();
});

test('views are shares of a total, and do not show without it', async () => {
  services.answers['/views-breakdown'] = () => ({ data: { summary: { totalGalleryCount: 6 } } });
  await open();
  await fireEventAsync.press(await screen.findByTestId('overview-title-views'));
  expect(await screen.findByText('20%')).toBeTruthy();

  services.answers['/overview'] = () => Promise.reject(new Error());
  const [period] = screen.getAllByText('Past 30 days');
  await fireEventAsync.press(period ?? screen.root);
  await fireEventAsync.press(screen.getByText('Past 7 days'));

  await screen.findAllByText("Some numbers couldn't be loaded");
  expect(screen.queryByText('Total views')).toBeNull();
});

test('a period is chosen and reported once, though two buttons show it', async () => {
  await open();
  await fireEventAsync.press(await screen.findByTestId('overview-title-leads'));
  expect(await screen.findByText('75%')).toBeTruthy();
  const [button] = screen.getAllByText('Past 30 days');
  await fireEventAsync.press(button ?? screen.root);

  await fireEventAsync.press(await screen.findByText('Past 7 days'));

  await waitFor(() => expect(actionsOf('date_picker_selection')).toHaveLength(1));
  expect(screen.getAllByText('Past 7 days').length).toBeGreaterThan(1);
});

test('a range comes back from the calendar', async () => {
  await open();
  await fireEventAsync.press(await screen.findByText('Past 30 days'));
  await fireEventAsync.press(await screen.findByText('Custom range'));
  expect(navigation.navigate).toHaveBeenCalledWith('UnifiedLpiDatePicker');
  expect(screen.getAllByText('Past 30 days').length).toBeGreaterThan(0);

  const asked = services.queriesTo('/overview').length;
  await act(async () =>
    getDatePickerBridge()?.onConfirm({ startDate: '2024-03-01', endDate: '2024-03-15' }),
  );

  expect((await screen.findAllByText('1 Mar - 15 Mar 2024')).length).toBeGreaterThan(0);
  expect(services.queriesTo('/overview').slice(asked)).toMatchObject([
    { start_date: '2024-03-01', end_date: '2024-03-15' },
  ]);
  expect(actionsOf('date_picker_selection')).toHaveLength(1);
});

test.each([
  ['sent', '', () => ({})],
  ['refused', 'Clear', () => Promise.reject(new Error())],
])(
  'feedback that is %s after its sheet was closed leaves "%s" there, and no alert',
  async (...given) => {
    const [, left, outcome] = given;
    let answer = (_answer: unknown) => {};
    services.answers['/v2/feedback'] = () =>
      new Promise((resolve) => {
        answer = resolve;
      });
    await open();
    await fireEventAsync.press(await screen.findByText('Give feedback'));
    await fireEventAsync.press(screen.getByLabelText('Useful'));
    await fireEventAsync.changeText(screen.getByLabelText('Share your thoughts'), 'Clear');
    fireEvent.press(screen.getByText('Send'));
    await fireEventAsync.press(screen.getByLabelText('Close'));

    await act(async () => answer(outcome()));
    await fireEventAsync.press(screen.getByText('Give feedback'));

    expect(screen.getByLabelText('Share your thoughts')).toHaveDisplayValue(left);
    expect(screen.getByRole('button', { name: 'Send', disabled: !left })).toBeVisible();
    expect(screen.queryByRole('alert')).toBeNull();
  },
);

test('the introduction comes until its button was pressed', async () => {
  unifiedLPIStorage.set(LPI_ONBOARDING_SEEN_KEY, false); // and the tour that follows it is over
  await open();
  await fireEventAsync.press(await screen.findByText('Explore insights'));
  await screen.unmountAsync();

  await open();

  expect(await screen.findAllByText('Sunny flat')).toBeTruthy();
  expect(screen.queryByText('Explore insights')).toBeNull();
});
