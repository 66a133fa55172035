import { links } from '@platform/links';
import { act, fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { listingsOf } from '../../../../sandbox/data/listings';
import { agentProfileAtom } from '../../state/profileAtoms';
import { launch, sandbox, until } from '../../testing/sandbox';
import { showInProfile } from '../../testing/showInProfile';
import { ActiveListingsDetails } from './ActiveListingsDetails';
import { initialFilter } from './ActiveListingsFilter';
import { activeListingClustersActionAtom, activeListingsActionAtom } from './activeListingsAtoms';
import { ActiveListingsMapScreen } from './map/ActiveListingsMap';

const openLink = jest.spyOn(links, 'open').mockResolvedValue(true);
const user = userEvent.setup();

async function open(part: ReactNode, filter = initialFilter, ofMap = initialFilter) {
  const { store } = launch();
  store.set(activeListingsActionAtom, filter);
  store.set(activeListingClustersActionAtom, ofMap);
  await act(() => until(store, agentProfileAtom, Boolean));
  sandbox.requests = [];
  await showInProfile(store, part);
}
const queries = (what: string) =>
  sandbox.requests.flatMap(({ line }) => {
    const [path = '', query] = line.split('?');
    return path.endsWith(what) ? [Object.fromEntries(new URLSearchParams(query))] : [];
  });
const own = (type: string, isCommercial = false) =>
  listingsOf(sandbox.world).filter(
    (one) =>
      one.agentId === 1001 &&
      one.status === 'ACT' &&
      one.type === type &&
      (one.group === 'C') === isCommercial,
  ).length;

test('the section begins with homes for sale, and follows its filters', async () => {
  await open(<ActiveListingsDetails />);

  await screen.findByText(`Sale(${own('SALE')})`);
  expect(queries('/active-listings')[0]).toMatchObject({
    listingType: 'sale',
    isCommercial: 'false',
    sw: '-3.62,98.80000000000001',
    ne: '6.38,108.80000000000001',
    zoom: '10',
  });

  expect(queries('/active-listing-clusters')).toHaveLength(0);
  fireEvent(screen.getByTestId('active-listings-small-map'), 'mapReady');
  await waitFor(() => expect(queries('/active-listing-clusters')).toHaveLength(1));

  await user.press(screen.getByText(/^Rent/));
  await user.press(screen.getByText('Commercial'));
  await screen.findByText(`Rent(${own('RENT', true)})`);
  await user.press(screen.getByText('All regions'));
  await user.press(screen.getByText('East Coast (D15-16)'));

  await waitFor(() =>
    expect(queries('/active-listings').at(-1)).toMatchObject({ regionCode: 'E' }),
  );
  await waitFor(() =>
    expect(queries('/active-listing-clusters').at(-1)).toMatchObject({
      regionCode: 'E',
      listingType: 'rent',
      isCommercial: 'true',
    }),
  );
  expect(screen.getByText('D15-16')).toBeOnTheScreen();
});

test.each(['All regions', 'East Coast (D15-16)'])(
  '"%s" is chosen whole, wherever the large map was left',
  async (region) => {
    await open(<ActiveListingsDetails />, { ...initialFilter, sw: '1.4,103.7', ne: '1.41,103.71' });
    await screen.findByText('Sale(0)');
    expect(await screen.findByText(/in the area of the map\.$/)).toBeOnTheScreen();
    const chip = screen.getByText('In the area of the map');
    await waitFor(() => expect(chip).toBeEnabled());

    await user.press(chip);
    await user.press(screen.getByText(region));

    await screen.findByText(/^Sale\([1-9]/);
  },
);

test('a region is chosen whole on the large map, too', async () => {
  const away = { ...initialFilter, sw: '1.4,103.7', ne: '1.41,103.71' };
  await open(<ActiveListingsMapScreen />, away, away);

  await user.press(await screen.findByText('All regions'));
  await user.press(screen.getByText('East Coast (D15-16)'));

  const { sw, ne } = initialFilter;
  await waitFor(() =>
    expect(queries('/active-listing-clusters').at(-1)).toMatchObject({ regionCode: 'E', sw, ne }),
  );
});

test('a card that still loads leads nowhere', async () => {
  sandbox.faults.order({ request: 'GET .*/active-listings', hold: true });
  await open(<ActiveListingsDetails />);
  const cards = within(screen.getByTestId('listing-card-list'));

  for (const card of cards.getAllByRole('button').slice(0, 1)) await user.press(card);

  expect(openLink).not.toHaveBeenCalled();
});

test('listings that do not load can be asked for again', async () => {
  sandbox.faults.order({ request: 'GET .*/active-listings', status: 500 });
  await open(<ActiveListingsDetails />);

  await user.press(await screen.findByText('Try again'));

  await screen.findByText(`Sale(${own('SALE')})`);
});

test('a marker shows its listing, which opens on the portal, or that it failed', async () => {
  sandbox.faults.order({
    request: 'GET .*/active-listing-clusters',
    status: 200,
    body: { data: [{ lat: 1.3, lng: 103.8, noOfListings: 1, listingId: firstId() }] },
  });
  sandbox.faults.order({ request: 'GET .*/agent/listings', status: 500 });
  await open(<ActiveListingsMapScreen />);

  fireEvent.press(await screen.findByTestId('listing-marker'));
  await screen.findByText('Something went wrong. Please try again.');

  fireEvent.press(screen.getByTestId('listing-marker'));
  await user.press(await screen.findByText(/^S\$/));
  expect(openLink).toHaveBeenCalledWith(
    expect.stringMatching(new RegExp(`/listing/${firstId()}$`)),
  );

  await user.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByText(/^S\$/)).toBeNull();
});

test('a marker of several listings asks for none of them', async () => {
  sandbox.faults.order({
    request: 'GET .*/active-listing-clusters',
    status: 200,
    body: { data: [{ lat: 1.3, lng: 103.8, noOfListings: 4, listingId: null }] },
  });
  await open(<ActiveListingsMapScreen />);

  fireEvent.press(await screen.findByTestId('listing-marker'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));

  expect(sandbox.requests.filter(({ line }) => line.includes('/agent/listings'))).toEqual([]);
});

const firstId = () => listingsOf(sandbox.world).find(({ agentId }) => agentId === 1001)?.id;
