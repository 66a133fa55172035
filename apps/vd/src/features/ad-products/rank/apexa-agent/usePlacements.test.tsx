import { screen } from '@testing-library/react-native';
import { RankApexaAgentType } from '@vd/features/apexa-agent/placementKeys';
import { apexaAgentOf } from '@vd/features/apexa-agent/store/apexaAgentOf';
import type { ManagedListing } from '@vd/features/listings/model';
import { renderInApp } from '@vd/shell/testing/renderInApp';
import { launchWithAgent, sandbox } from '@vd/state/testing/sandbox';
import dayjs from 'dayjs';
import { Text } from 'react-native';
import { findPlacement } from '../../../../../../../sandbox/data/placements';
import { usePlacements } from './usePlacements';

const nearBedok = { pointOfInterest: { mrt: [{ objectId: 'EW5' }] } } as ManagedListing;

const Stations = () => {
  const { stations } = usePlacements(nearBedok, RankApexaAgentType.Condo);
  return <Text>{`Offered: ${stations.length}`}</Text>;
};

test.each([
  ['ended yesterday', -1, 1],
  ['ends today', 0, 0],
])('a station whose booking %s', async (_, lastDay, offered) => {
  const store = await launchWithAgent();
  const endDate = dayjs().add(lastDay, 'day').format('YYYY-MM-DD');
  const booking = { id: 1, startDate: '2020-01-01', endDate, creditsCharged: 1 };
  const agentId = store.auth.agentId ?? 0;
  findPlacement(sandbox.world, 'EW5').bookings.set(agentId, [booking]);
  await apexaAgentOf(store).fetchListingSlots(RankApexaAgentType.Transit, ['EW5']);
  await renderInApp(store, <Stations />);
  expect(screen.getByText(`Offered: ${offered}`)).toBeVisible();
});
