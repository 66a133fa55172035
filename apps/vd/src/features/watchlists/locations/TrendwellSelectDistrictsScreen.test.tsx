import { lazyScreen } from '@core/navigation';
import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  TRENDWELL_CREATE_WATCHLIST,
  TRENDWELL_SEARCH_BY_STATE,
  TRENDWELL_SELECT_DISTRICTS,
} from '@vd/base/navigation/routes';
import { launchWithAgent } from '@vd/domain/testing/sandbox';
import { openScreen, press } from '@vd/features/ad-products/testing/openScreen';
import { filterViewModelOf } from '../criteria/FilterViewModel';
import { CreateWatchlistScreen } from '../lists/create/CreateWatchlistScreen';
import { fromState } from './locationItems';
import { TrendwellSearchByStateScreen } from './TrendwellSearchByStateScreen';
import { TrendwellSelectDistrictsScreen } from './TrendwellSelectDistrictsScreen';

test('from a chosen state there is a way back to anywhere', async () => {
  const store = await launchWithAgent();
  const form = filterViewModelOf(store);
  await openScreen(
    store,
    TRENDWELL_CREATE_WATCHLIST,
    {},
    {
      [TRENDWELL_CREATE_WATCHLIST]: { screen: lazyScreen(async () => CreateWatchlistScreen) },
      [TRENDWELL_SEARCH_BY_STATE]: { screen: TrendwellSearchByStateScreen },
      [TRENDWELL_SELECT_DISTRICTS]: {
        screen: lazyScreen(async () => TrendwellSelectDistrictsScreen),
      },
    },
  );
  await screen.findByText('Listing type');
  act(() => form.setAutoSuggestionItem(fromState({ code: 'SEL', description: 'Selangor' })));
  const location = await screen.findByText('Selangor');
  await act(async () => fireEvent.press(location));

  await press('Clear');

  expect(form.searchCriteria.autoSuggestionItem).toBeUndefined();
  expect(await screen.findByText('Anywhere')).toBeVisible();
});
