import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { LIST } from '@vd/shell/constants/routes';
import { LocaleProvider } from '@vd/shell/locale';
import { englishForSingapore } from '@vd/shell/texts/loaders';
import { StoreProvider } from '@vd/state';
import { launchWithAgent, sandbox } from '@vd/state/testing/sandbox';
import { receiveLead } from '../../../../../../sandbox/data/leads';
import { NavigationService } from '../NavigationService';
import { TracableNativationController } from '../TracableNativationController';
import './ListingsTab';
import { MainTabs } from './MainTabs';

const mockQueries: unknown[] = [];
jest.mock('@vd/features/dashboard/screens/HomeScreen', () => ({ HomeScreen: () => null }));
jest.mock('@vd/features/leads/list/LeadsScreen', () => ({ LeadsScreen: () => null }));
jest.mock('@vd/features/listings/list/ListScreen', () => ({
  ListScreen: ({ route }: { route: { params?: { queryParams?: unknown } } }) => {
    const query = route.params?.queryParams;
    if (query !== mockQueries.at(-1)) mockQueries.push(query);
    return null;
  },
}));

async function openTabs() {
  await englishForSingapore();
  const store = await launchWithAgent();
  render(
    <StoreProvider value={store}>
      <LocaleProvider>
        <TracableNativationController>
          <MainTabs />
        </TracableNativationController>
      </LocaleProvider>
    </StoreProvider>,
  );
  await screen.findByRole('tab', { name: 'Home' });
  return store;
}

test('the tab of the leads brings what has come in meanwhile', async () => {
  const { leads } = await openTabs();
  await act(() => leads.refreshLeads());
  const { leadId } = receiveLead(sandbox.world);

  fireEvent.press(screen.getByRole('tab', { name: /Leads/ }));

  await waitFor(() => expect(leads.data[0]?.data[0]?.leadId).toBe(leadId));
});

test('the listings heed every link, not only the first, and none when the agent comes without', async () => {
  const store = await openTabs();
  const open = (status_code: string) =>
    act(async () => NavigationService.navigate(LIST, { queryParams: { status_code } }));

  await open('ACT');
  await act(async () => NavigationService.navigate('Home'));
  await open('DRAFT');
  await open('EXP');

  expect(mockQueries).toEqual([
    { status_code: 'ACT' },
    { status_code: 'DRAFT' },
    { status_code: 'EXP' },
  ]);

  store.listingManagementWebview.clear(); // as when the page has heard of it
  await open('EXP');
  expect(store.listingManagementWebview.listingStatus).toBe('EXP');

  store.listings.handleDeepLinkingQuery({ listingId: '7' });
  await act(async () => NavigationService.navigate('Home'));
  expect(store.listings.isNarrowedByLink).toBe(true);
  fireEvent.press(screen.getByRole('tab', { name: /Listings/ }));
  await waitFor(() => expect(store.listings.fetchInfo.loaded).toBe(true));
  expect(store.listings.isNarrowedByLink).toBe(false);
});
