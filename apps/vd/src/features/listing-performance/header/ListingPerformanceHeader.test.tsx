import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { englishForSingapore } from '@vd/app/texts/loaders';
import { LocaleProvider } from '@vd/base/locale/LocaleProvider';
import type { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { launchWithAgent } from '@vd/domain/testing/sandbox';
import { Dimensions } from 'react-native';
import { ListingPerformanceHeader } from './ListingPerformanceHeader';

const listing = {
  id: 12,
  price: { pretty: 'S$ 800,000' },
  sizes: { bedrooms: { value: 3 }, bathrooms: { value: 2 } },
  location: { fullAddress: '12 Jalan Besar, Singapore' },
};
let store: AppStore;

const open = () =>
  render(
    <StoreProvider value={store}>
      <LocaleProvider>
        <ListingPerformanceHeader listingId="12" />
      </LocaleProvider>
    </StoreProvider>,
  );

beforeEach(async () => {
  await englishForSingapore();
  store = await launchWithAgent();
});

test('a listing that a link names is described once its screen has read it', async () => {
  open();
  expect(screen.queryByText('0')).toBeNull();

  act(() => {
    store.listingPerformanceInsightsService.selectedListing = listing;
  });

  expect(screen.getByText('S$ 800,000')).toBeVisible();
  expect(screen.getByText('3 ')).toBeVisible();
});

test('a commercial listing has no rooms, and a long address makes room for the edge', () => {
  Dimensions.set({ window: { ...Dimensions.get('window'), width: 400 } });
  store.listings.data = [{ ...listing, isCommercial: true }];
  open();
  expect(screen.queryByText('3 ')).toBeNull();

  const address = screen.getByText('12 Jalan Besar, Singapore');
  fireEvent(address, 'layout', { nativeEvent: { layout: { x: 160, width: 300 } } });

  expect(JSON.stringify(screen.toJSON())).toContain('"maxWidth":120');
});
