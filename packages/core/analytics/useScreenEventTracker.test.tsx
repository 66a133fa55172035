import { type SegmentClient, SegmentProvider, segmentClient } from '@platform/analytics';
import { renderHook } from '@testing-library/react-native';
import { useScreenEventTracker } from '.';

const track = jest.fn<Promise<void>, Parameters<SegmentClient['track']>>();
const client: SegmentClient = { ...segmentClient, track };

test.each([
  [{ label: 'open' }, { action: 'open' }],
  [
    {
      label: 'open',
      category: 'home',
      agentId: 7,
      agent_id: 7,
      packageType: '',
      zero: 0,
      no: null,
    },
    {
      action: 'open',
      category: 'home',
      eventData: { agent_id: 7, zero: 0 },
      metaData: { agentId: 7, packageType: '' },
    },
  ],
  [
    { category: '', eventData: { step: 1 }, isNew: false },
    { action: undefined, eventData: { eventData: { step: 1 }, isNew: false } },
  ],
])('%j is sent as %j, and nobody hears of a failure', (event, properties) => {
  track.mockRejectedValue(new Error('offline'));
  const { result } = renderHook(useScreenEventTracker, {
    wrapper: ({ children }) => <SegmentProvider client={client}>{children}</SegmentProvider>,
  });

  result.current('listing_creation', event);

  expect(track).toHaveBeenLastCalledWith('listing_creation', properties);
});
