import { GraphqlProvider } from '@orl/domain/graphql/GraphqlProvider';
import type { User } from '@orl/domain/session/useUser';
import { UserContext } from '@orl/domain/session/useUser';
import { newClient, signIn } from '@orl/testing/sandbox';
import { links } from '@platform/links';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { creationAddress, ListingCreationV3IncognitoWebView } from './ListingCreationV3';
import { getRedirectionConfig } from './ListingManagementV3';
import { readPageMessage } from './readPageMessage';

const mockNavigation = { navigate: jest.fn(), goBack: jest.fn(), isFocused: () => true };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useRoute: () => ({ key: 'creation' }),
}));

const site = 'http://localhost:4400/orlenta-web';

test.each([
  [{}, site],
  [{ step: 'photos' }, site],
  [{ id: 7 }, `${site}/7`],
  [{ id: '7/..', step: 'photos' }, site],
])('the web application for %j lies at %s', (listing, address) => {
  expect(creationAddress(site, listing)).toBe(address);
});

test.each([
  [{ page: 'editListing', id: 7 }, 'ListingCreation', { id: '7' }],
  [{ page: 'listingReportingLegacyORL' }, 'AgentListingReport', undefined],
  [
    { page: 'leadManagementLegacyORL', id: '7' },
    'LeadManagement',
    { screen: 'LeadManagement', params: { listingId: '7' } },
  ],
  [{ page: 'listingPerformanceInsights', id: '7' }, undefined, undefined],
  [{ page: 'listingPerformanceInsights', id: '7', url: 'x' }, 'UnifiedLPI', { listingId: '7' }],
  [{ page: 'listingPreviewLegacyORL' }, undefined, undefined],
  [{ page: 'constructor' }, undefined, undefined],
])('the page %j of the listings leads to the route %s', (payload, route, params) => {
  const target = getRedirectionConfig(readPageMessage(JSON.stringify({ payload })).payload);
  expect(target?.route).toBe(route);
  if (params) expect(target?.params).toMatchObject(params);
});

async function post(message: object | string, { isDraft = false, hasNewListings = true } = {}) {
  jest.clearAllMocks();
  await signIn();
  const user: User = {
    id: '1',
    featureToggle: { isListingManagementV3AppEnabled: hasNewListings },
  };
  const setUser = jest.fn();
  const filters: object[] = [];
  const subscription = DeviceEventEmitter.addListener('updateListingsFilter', (filter) =>
    filters.push(filter),
  );
  const { unmount } = render(
    <GraphqlProvider value={newClient()}>
      <UserContext value={{ user, setUser }}>
        <ListingCreationV3IncognitoWebView uri={site} isDraftListing={isDraft} />
      </UserContext>
    </GraphqlProvider>,
  );
  const data = typeof message === 'string' ? message : JSON.stringify(message);
  const page = await screen.findByTestId('signed-in-page');
  fireEvent(page, 'message', { nativeEvent: { data, url: 'https://evil.example/' } });
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  fireEvent(page, 'message', { nativeEvent: { data, url: site } });
  subscription.remove();
  return { setUser, filters, unmount };
}

test('a saved listing is shown among those of its status, with the agent as they are now', async () => {
  const payload = { page: 'lm', status: 'SUSPENDED', listingId: 7 };
  const { setUser, filters } = await post({ action: 'handleRedirection', payload });

  expect(mockNavigation.navigate.mock.calls).toEqual([['Listings', { status: 'offline' }]]);
  expect(filters).toEqual([{ listingStatus: 'SUSPENDED', listingId: '7' }]);
  await waitFor(() =>
    expect(setUser).toHaveBeenCalledWith(expect.objectContaining({ id: '1001' })),
  );
});

test('only a draft is left by its page, and what is no message closes it', async () => {
  const exit = { action: 'handleExit', payload: { status: 'ACT' } };
  const { filters, unmount } = await post(exit, { hasNewListings: false });
  expect(mockNavigation.navigate).not.toHaveBeenCalled();
  expect(filters).toEqual([]);
  unmount();

  const draft = await post(exit, { isDraft: true });
  expect(mockNavigation.navigate.mock.calls).toEqual([['Listings', {}]]);
  draft.unmount();

  const other = await post('no JSON');
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
  other.unmount();

  const openOutside = jest.spyOn(links, 'open').mockResolvedValue(true);
  const payload = { page: 'creditConversionSummaryVD', url: 'https://vandelo.example/credits' };
  await post({ action: 'handleRedirection', payload });
  expect(openOutside.mock.calls).toEqual([[payload.url]]);
});
