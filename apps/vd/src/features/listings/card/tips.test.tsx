import { Config } from '@core/env';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { Country } from '@vd/base/constants/markets';
import { localeContext } from '@vd/base/locale/localeContext';
import { AppStore } from '@vd/domain/AppStore';
import type { CardListing } from '@vd/domain/listing/facts/CardListing';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { getTips, TooltipBlock } from './TooltipBlock';
import { english } from './testing/english';

const listing: CardListing = { id: 7, statusCode: 'ACT', isOrlCrossListed: true, charges: {} };
const unseen = { hasTipForPromoteShown: false, hasTipForCrossListedShown: false };

test.each<[Country, Partial<CardListing>, object, string[]]>([
  ['my', {}, { hasOverlapAgent: true }, ['hasTipForCrossListedShown']],
  ['my', {}, { hasOverlapAgent: false }, []],
  ['my', { statusCode: 'EXP' }, { hasOverlapAgent: true }, []],
  ['my', { isOrlCrossListed: false }, { hasOverlapAgent: true }, []],
  ['th', {}, { hasOverlapAgent: true }, []],
  ['sg', {}, { isPromoted: true }, ['hasTipForPromoteShown']],
])('in %s a listing with %j and an agent with %j has the tips %j', (country, ...given) => {
  const [state, eligibility, flags] = given;
  jest.replaceProperty(Config, 'COUNTRY', country);
  const eligible = { isPromoted: false, hasOverlapAgent: false, ...eligibility };

  expect(getTips({ ...listing, ...state }, eligible, unseen).map(({ flag }) => flag)).toEqual(
    flags,
  );
});

test('a tip that was closed on one card shows on no other', () => {
  jest.replaceProperty(Config, 'COUNTRY', 'my');
  const store = new AppStore();
  store.profile.profileData = { overlapAgent: [{}] };
  const card = (key: number) => (
    <StoreProvider value={store}>
      <localeContext.Provider value={english}>
        <TooltipBlock key={key} item={listing} promoted={false} />
      </localeContext.Provider>
    </StoreProvider>
  );
  render(card(1));
  expect(screen.getByText('Your listing is on two portals')).toBeVisible();

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByText('Your listing is on two portals')).toBeNull();
  screen.rerender(card(2));
  expect(screen.queryByText('Your listing is on two portals')).toBeNull();
});
