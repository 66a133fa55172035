import { screen } from '@testing-library/react-native';
import { TRENDWELL_LIST_SCREEN } from '@vd/base/navigation/routes';
import { launchWithAgent } from '@vd/domain/testing/sandbox';
import { trendwellServiceOf } from '@vd/domain/watchlists/TrendwellService';
import { openScreen, sandbox } from '@vd/features/ad-products/testing/openScreen';
import { watchlistsOf } from '../../../../../../sandbox/data/watchlists';
import { TrendwellListScreen } from './TrendwellListScreen';

test('a further visit shows what has changed since the last one', async () => {
  const store = await launchWithAgent();
  await trendwellServiceOf(store).loadIfNeeded();
  Object.assign(watchlistsOf(sandbox.world)[0] ?? {}, { watchlistName: 'Renamed on the web' });

  await openScreen(
    store,
    TRENDWELL_LIST_SCREEN,
    {},
    { [TRENDWELL_LIST_SCREEN]: { screen: TrendwellListScreen } },
  );

  expect(await screen.findByText('Renamed on the web')).toBeVisible();
});
