import { Config } from '@core/env';
import { segmentClient } from '@platform/analytics';
import { renderHook } from '@testing-library/react-native';
import { NOOP } from '@vd/base/constants/defaults';
import { AppStore } from '@vd/domain/AppStore';
import { segmentAnalyticsContext } from '@vd/domain/analytics/segmentAnalyticsContext';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { useSeenListings } from './useSeenListings';

const sendEvent = jest.fn();
const analytics = {
  client: segmentClient,
  sendNewStructuredEvent: NOOP,
  sendPageView: NOOP,
  segmentIdentify: NOOP,
};

/** Shows listings in the list, each at the place of its id, and lets the list rest. */
function see(flags: object, ...listings: ManagedListing[]) {
  const store = new AppStore();
  store.features.data = { ...flags };
  const { result } = renderHook(useSeenListings, {
    wrapper: ({ children }) => (
      <StoreProvider value={store}>
        <segmentAnalyticsContext.Provider value={{ ...analytics, sendEvent }}>
          {children}
        </segmentAnalyticsContext.Provider>
      </StoreProvider>
    ),
  });
  result.current({
    changed: listings.map((item) => ({
      item,
      index: item.id,
      key: `${item.id}`,
      isViewable: true,
      timestamp: 0,
    })),
  });
  jest.advanceTimersByTime(1000);
}

const views = () =>
  sendEvent.mock.calls.flatMap(([, event, properties]) =>
    event === 'listing_management' ? JSON.parse(properties.eventPayload) : [],
  );

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('a listing is reported once, with its place and its prompt', () => {
  const listing = { id: 4, statusCode: 'ACT', promptInfo: { type: 'IN_OFFER_PROMPT' } } as const;
  see({}, listing, { id: 5, statusCode: 'DRAFT' });
  see({}, listing);

  expect(views()).toEqual([
    {
      agentId: expect.any(Number),
      listing_id: 4,
      listing_rank: 5,
      availability_warning: 'IN_OFFER_PROMPT',
    },
    { agentId: expect.any(Number), listing_id: 5, listing_rank: 6, availability_warning: null },
  ]);
});

test('an ended listing is not reported, nor later on', () => {
  see({}, { id: 6, statusCode: 'DEL' });
  see({}, { id: 6, statusCode: 'ACT' });

  expect(sendEvent).not.toHaveBeenCalled();
});

test.each([
  ['sg', 11, 1],
  ['my', 12, 0],
] as const)(
  'in %s its performance counts as seen, too, where there is any',
  (country, id, count) => {
    jest.replaceProperty(Config, 'COUNTRY', country);
    see(
      { performanceListingInsights: true, 'lmv2-show-ai-video': true },
      { id, statusCode: 'ACT' },
    );

    expect(views()).toMatchObject([{ ai_video: 0 }]);
    expect(sendEvent.mock.calls.filter(([, event]) => event === 'unified_lpi')).toHaveLength(count);
    jest.replaceProperty(Config, 'COUNTRY', 'sg');
  },
);
