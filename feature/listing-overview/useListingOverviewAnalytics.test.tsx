/*
 * Renders the analytics hook with a given agent and package and checks what reaches the Segment
 * client. The client is the real one with its track replaced by a mock, so the shared tracker in
 * between takes part in the test.
 */
import { Config } from '@core/env';
import { HydrateAtoms } from '@core/usecase';
import { type SegmentClient, SegmentProvider, segmentClient } from '@platform/analytics';
import { renderHook } from '@testing-library/react-native';
import { Provider } from 'jotai';
import { listingOverviewAgentIdAtom, listingOverviewPackageTypeAtom } from './atoms';
import { useListingOverviewAnalytics } from './useListingOverviewAnalytics';

const track = jest.fn<Promise<void>, Parameters<SegmentClient['track']>>(async () => {});

/**
 * Each call brings its own jotai Provider, so the agent of one call does not leak into the next.
 */
const trackersOf = (agentId: string, packageType: string) =>
  renderHook(useListingOverviewAnalytics, {
    wrapper: ({ children }) => (
      <Provider>
        <SegmentProvider client={{ ...segmentClient, track }}>
          <HydrateAtoms
            atomValues={[
              [listingOverviewAgentIdAtom, agentId],
              [listingOverviewPackageTypeAtom, packageType],
            ]}
          >
            {children}
          </HydrateAtoms>
        </SegmentProvider>
      </Provider>
    ),
  }).result.current;

test('events say who the agent is, as far as that is known, and on which portal', () => {
  // Empty strings stand for an agent and a package that are not known yet; neither is expected in
  // the event.
  trackersOf('', '').trackViewAlo();
  // The profile has to change before the next render, because the hook picks its client while
  // rendering.
  jest.replaceProperty(Config, 'BUILD_PROFILE', 'orl');
  trackersOf('7', 'GOLD').trackClickListingRow({ listingId: 9 });

  // The flat details come out split in two: package_type goes to eventData and packageType to
  // metaData, which is why the hook sends both spellings.
  expect(track.mock.calls).toEqual([
    [
      'unified_alp',
      {
        action: 'view_alo',
        category: 'unified_alp',
        eventData: { client_type: 'vdmy', market: 'vdmy' },
        metaData: { platform: 'ios' },
      },
    ],
    [
      'unified_alp',
      {
        action: 'click_alo_listing_row',
        category: 'unified_alp',
        eventData: { client_type: 'orl', market: 'orl', package_type: 'GOLD' },
        metaData: { agentId: '7', platform: 'ios', packageType: 'GOLD', listing_id: 9 },
      },
    ],
  ]);
});
