import { AgentScope } from '@core/lifecycle';
import { segmentClient } from '@platform/analytics';
import { act, renderHook } from '@testing-library/react-native';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { AnalyticsProvider } from './AnalyticsProvider';
import { useUtmCampaign } from './campaign/UTMProvider';
import { useAnalytics } from './useAnalytics';
import { useSegment } from './useSegment';

const having = expect.objectContaining;
const user = { agentId: 1001, umstid: '901001' };
const metadata = {
  language: 'en',
  packageType: 'PREMIUM',
  accountType: 'NORMAL',
  agentId: 501001,
  platform: 'Mobile App',
  device: 'android',
  marketplace: 'vd',
};

function start() {
  const store = new AppStore();
  const accountRule = { code: 'PREMIUM', accountType: 'NORMAL' };
  store.profile.profileData = { id: 7, webUser: { id: 501001, accountRule } };
  Object.assign(store.auth, { data: { accessToken: 'a', user } });
  const { result } = renderHook(
    () => ({ ...useSegment(), groups: useAnalytics(), utm: useUtmCampaign() }),
    {
      wrapper: ({ children }) => (
        <StoreProvider value={store}>
          <AnalyticsProvider>{children}</AnalyticsProvider>
        </StoreProvider>
      ),
    },
  );
  const sent: object[] = [];
  segmentClient.add((event) => {
    sent.push(event);
    return event;
  });
  return { store, sent, analytics: result };
}

type Analytics = ReturnType<typeof start>['analytics']['current'];

test.each<[string, (analytics: Analytics) => void, string, object]>([
  [
    'properties over arguments, and the agent over both',
    ({ sendEvent }) => sendEvent('Cat', 'Ev', { action: 'x', language: 'zz' }, undefined, 'y'),
    'Ev',
    { category: 'Cat', label: '', action: 'x', ...metadata },
  ],
  [
    'a structured event',
    ({ sendNewStructuredEvent }) => sendNewStructuredEvent('Cat', 'act', { id: 1 }, 'tap'),
    'Cat',
    { category: 'Cat', label: 'tap', action: 'act', eventData: { id: 1 }, metaData: metadata },
  ],
  [
    'a structured event without data',
    ({ sendNewStructuredEvent }) => sendNewStructuredEvent('Cat', 'act', 0),
    'Cat',
    { category: 'Cat', label: '', action: 'act', metaData: metadata },
  ],
  [
    'a lead',
    ({ groups }) =>
      groups.leadManagementAnalytics.sendAnalytics('open', { eventData: { id: 1 } }, 'event'),
    'open',
    having({ label: 'event', eventData: { id: 1 } }),
  ],
  [
    'a paid product',
    ({ groups }) => groups.adproductAnalytics.sendAnalytics('boost', 'book', { days: 7 }, 'Auto'),
    'book',
    having({ category: 'boost', action: 'book', days: 7, label: 'Auto' }),
  ],
  [
    'a list',
    ({ groups }) =>
      groups.listingManagementEvent.sendAnalytics({ eventPayload: '{"id":1}' }, 'view'),
    'listing_management',
    having({ label: 'view', eventPayload: '{"id":1}' }),
  ],
  [
    'an offer',
    ({ groups }) => groups.upsellAnalytics.sendAnalytics({ eventPayLoad: '{}' }, 'promote_now'),
    'promote_now',
    having({ eventPayLoad: '{}' }),
  ],
  [
    'an upload',
    ({ groups }) =>
      groups.manageListingsAnalytics.sendUploadSuccessFulEvent('UTOUR', { ListingId: 3 }),
    'Virtual Tour upload Successful',
    having({ ListingId: 3 }),
  ],
])('%s is sent', (_, send, event, properties) => {
  const { sent, analytics } = start();

  send(analytics.current);

  expect(sent).toEqual([having({ type: 'track', event, properties })]);
});

test('a photo that was chosen, not uploaded, sends nothing', () => {
  const { sent, analytics } = start();

  analytics.current.groups.manageListingsAnalytics.sendUploadAttemptedEvent('APHO');

  expect(sent).toEqual([]);
});

test('the agent is identified after a login, and not before the profile is known', () => {
  const { store, sent, analytics } = start();

  analytics.current.groups.initiateSession();
  store.profile.clear();
  analytics.current.groups.initiateSession();

  const traits = { agentId: 1001, region: 'singapore' };
  expect(sent).toEqual([having({ type: 'identify', userId: '901001', traits })]);
});

test('after a logout nothing is said in the name of the agent', async () => {
  const { store, sent, analytics } = start();
  await segmentClient.identify('901001', { umstId: '901001' });
  await AgentScope.empty();
  analytics.current.sendPageView('Login');
  Object.assign(store.auth, { data: { accessToken: 'b', user: { agentId: 2, umstid: '2' } } });
  analytics.current.groups.initiateSession();

  expect(sent.slice(1)).toEqual([
    having({ name: 'Login', userId: undefined }),
    having({ userId: '2', traits: { agentId: 2, region: 'singapore' } }),
  ]);
});

test('the switch holds back everything but page views', () => {
  const { store, sent, analytics } = start();
  store.appState.isAnalyticsEnabled = false;

  analytics.current.sendEvent('Cat', 'Ev');
  analytics.current.sendNewStructuredEvent('Cat');
  analytics.current.segmentIdentify();
  analytics.current.sendPageView('Home');

  expect(sent).toEqual([having({ type: 'screen', name: 'Home' })]);
});

test('events carry the campaign of the last link, while it is complete', () => {
  const { sent, analytics } = start();
  const open = (medium: string) => {
    const query = `utm_source=mail&utm_medium=${medium}&utm_campaign=spring`;
    act(() => analytics.current.utm.handleLink(`https://vandelo.example/?${query}`));
    analytics.current.sendPageView('Home');
  };

  open('push');
  open('');

  expect(sent).toMatchObject([{ context: { campaign: { name: 'spring' } } }, { context: {} }]);
  expect(sent[1]).not.toMatchObject({ context: { campaign: {} } });
});

test('outside the provider nothing is sent, and nothing breaks', () => {
  const { result } = renderHook(useAnalytics);
  const track = jest.spyOn(segmentClient, 'track');

  result.current.dashboardAnalytics.sendAnalytics('open');

  expect(track).not.toHaveBeenCalled();
});
