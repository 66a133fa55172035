import { SignedIn } from '@orl/app/launch/SignedIn';
import { CONFIG } from '@orl/base/links/CONFIG';
import { GraphqlProvider } from '@orl/domain/graphql/GraphqlProvider';
import { newClient, signIn } from '@orl/testing/sandbox';
import { crashReports } from '@platform/crash-reports';
import { links } from '@platform/links';
import { messaging } from '@platform/messaging';
import {
  findFocusedRoute,
  getStateFromPath,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

// On a busy machine its code comes later than the tests wait.
require('@orl/app/mounts/OrlKelpioNavigator');
require('@orl/app/mounts/OrlListingOverviewNavigator');
require('@orl/features/leads/details/LeadDetailsScreen');
require('@orl/features/leads/new-leads/NewLeadStream');
require('@orl/features/onboarding/Prompts');
require('@orl/features/dashboard/DashboardNavigator');

const app = 'deskora://app';
const site = 'http://localhost:4400/orlenta-web';

let container: { current: NavigationContainerRef<ParamListBase> | null };
let follow: (link: string) => void;

beforeEach(async () => {
  jest.spyOn(crashReports, 'followNavigation').mockImplementation((given) => {
    container = given as typeof container;
  });
  jest.spyOn(links, 'subscribe').mockImplementation((listener) => {
    follow = listener;
    return () => {};
  });
  await signIn();
});

async function open(link: string | null, push: { url?: string } | null = null) {
  jest.spyOn(links, 'initial').mockResolvedValue(link);
  jest.spyOn(messaging, 'initialPush').mockResolvedValue(push);
  render(
    <GraphqlProvider value={newClient()}>
      <SignedIn user={{ id: '1001' }} setUser={() => {}} />
    </GraphqlProvider>,
  );
  await waitFor(() => expect(container.current?.getCurrentRoute()).toBeDefined());
}

const shown = () => {
  const { name, params } = container.current?.getCurrentRoute() ?? {};
  return [name, params];
};

test.each([
  [`${app}/pro/v2/lead/7`, null, 'LeadDetails', { leadId: '7' }],
  [`${app}/profile`, { url: '' }, 'Profile', undefined],
  [`${app}/profile`, { url: `${app}/subscription` }, 'Subscription', undefined],
  [`${site}/pro/trendwell/watchlist/3?page=2`, null, 'Trendwell', undefined],
  [`${app}/creditConsumptionReport?filtersState=abc`, null, 'CreditHistory', undefined],
  [`${site}.evil.example/profile`, null, /^Dashboard/, undefined],
  [`${app}/unknown`, null, /^Dashboard/, undefined],
])('started by the link %s and the notification %j, the app shows %s', async (...given) => {
  const [link, push, name, params] = given;
  await open(link, push);
  expect(shown()).toEqual([expect.stringMatching(name), params]);
});

test('a link to the leads names its filters from the left', () => {
  const focused = (path: string) =>
    findFocusedRoute(getStateFromPath(path, CONFIG) ?? { routes: [] });

  expect(focused('/pro/v2/leads')).toMatchObject({ name: 'LeadManagement' });
  expect(focused('/pro/v2/leads/unread/HOT,WARM')?.params).toEqual({
    unread: 'unread',
    leadQuality: ['HOT', 'WARM'],
  });
});

test('a later link, and a name alone, lead to a tab that is not open yet', async () => {
  await open(`${app}/profile`);

  act(() => follow(`${app}/creditConsumptionReport`));
  expect(shown()[0]).toBe('CreditHistory');

  act(() => container.current?.navigate('LeadDetails', { leadId: 7 }));
  act(() => container.current?.navigate('Listings', { status: 'offline' }));
  expect(container.current?.getRootState()?.routes.map(({ name }) => name)).toEqual(['Atelion']);
  expect(shown()[0]).toMatch(/^Listings/);
});

test('the watchlists show the page of the latest link, and begin anew when they are opened again', async () => {
  const page = async () => {
    fireEvent(await screen.findByTestId('signed-in-page'), 'loadEnd'); // the phone holds the cookies
    await waitFor(() => expect(shownPage()).toBeDefined());
    return shownPage().replace(/time=.*/, '');
  };
  const shownPage = () => screen.getByTestId('signed-in-page').props.source.uri;
  const watchlists = `${site}/pro/trendwell`;
  await open(`${watchlists}/watchlist/3`);
  expect(await page()).toBe(`${watchlists}/watchlist/3?`);

  act(() => follow(`${watchlists}/watchlist/4?page=2`));
  expect(await page()).toBe(`${watchlists}/watchlist/4?page=2&`);

  act(() => follow(`${app}/profile`));
  await waitFor(() => expect(shown()[0]).toBe('Profile'));
  expect(await page()).toMatch(/user-profile/);

  act(() => container.current?.navigate('Trendwell'));
  await waitFor(async () => expect(await page()).toBe(watchlists));
});

test('the report on all listings lasts while an agent looks into one, and begins anew the next time', async () => {
  const shows = (name: string) => waitFor(() => expect(shown()[0]).toBe(name));
  await open(null);
  const { current: navigation } = container;
  act(() => navigation?.navigate('AgentListingReport'));
  await shows('PerformanceReport');
  act(() => navigation?.navigate('PerformanceReportSearch'));

  act(() => navigation?.navigate('UnifiedLPI', { listingId: 7 }));
  await shows('UnifiedLPI');
  act(() => navigation?.goBack());
  await shows('PerformanceReportSearch');

  act(() => navigation?.navigate('Settings'));
  await shows('Settings');
  act(() => navigation?.navigate('AgentListingReport'));
  await shows('PerformanceReport');
});

test('the transaction data begin anew when an agent opens them again', async () => {
  const shows = (name: string) => waitFor(() => expect(shown()[0]).toBe(name));
  await open(null);
  const { current: navigation } = container;
  act(() => navigation?.navigate('KelpioNative'));
  await shows('KelpioHome');
  act(() => navigation?.navigate('KelpioProjects'));
  await shows('KelpioProjects');

  act(() => navigation?.navigate('Settings'));
  await shows('Settings');
  act(() => navigation?.navigate('KelpioNative'));
  await shows('KelpioHome');
});
