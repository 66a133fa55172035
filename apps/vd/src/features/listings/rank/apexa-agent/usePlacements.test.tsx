import { screen } from '@testing-library/react-native';
import { renderInApp } from '@vd/app/testing/renderInApp';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { apexaAgentOf } from '@vd/domain/placements/apexaAgentOf';
import { RankApexaAgentType } from '@vd/domain/placements/placementKeys';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import dayjs from 'dayjs';
import { Text } from 'react-native';
import { creditsOf } from '../../../../../../../sandbox/data/credits';
import { findPlacement, type Placement } from '../../../../../../../sandbox/data/placements';
import { usePlacements } from './usePlacements';

const nearBedok = { pointOfInterest: { mrt: [{ objectId: 'EW5' }] } } as ManagedListing;

const Stations = () => {
  const { stations } = usePlacements(nearBedok, RankApexaAgentType.Condo);
  return <Text>{`Offered: ${stations.length}`}</Text>;
};

const bookedUntil = (days: number) => (station: Placement, agentId: number) => {
  const endDate = dayjs().add(days, 'day').format('YYYY-MM-DD');
  const booking = { id: 1, startDate: '2020-01-01', endDate, creditsCharged: 1 };
  station.bookings.set(agentId, [booking]);
};

test.each<[string, (station: Placement, agentId: number) => void, number]>([
  ['whose booking ended yesterday', bookedUntil(-1), 1],
  ['whose booking ends today', bookedUntil(0), 0],
  ['that other agents have taken', (one) => Object.assign(one, { otherAgents: one.capacity }), 0],
  ['that is not open yet', (one) => Object.assign(one, { opensOn: '2130-05-03T10:00:00' }), 0],
  ['that costs all the Crest credits', (one) => Object.assign(one, { charge: 40 }), 1],
  ['that costs more than the Crest credits', (one) => Object.assign(one, { charge: 41 }), 0],
])('a station %s', async (_, change, offered) => {
  const store = await launchWithAgent();
  creditsOf(sandbox.world).crest = 40;
  change(
    Object.assign(findPlacement(sandbox.world, 'EW5'), { otherAgents: 0 }),
    store.auth.agentId ?? 0,
  );
  await store.balanceCredit.fetchCreditInfo();
  await apexaAgentOf(store).fetchListingSlots(RankApexaAgentType.Transit, ['EW5']);
  await renderInApp(store, <Stations />);
  expect(screen.getByText(`Offered: ${offered}`)).toBeVisible();
});
