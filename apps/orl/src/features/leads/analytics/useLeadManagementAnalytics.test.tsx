import { segmentClient } from '@core/analytics';
import { GraphqlProvider } from '@orl/domain/graphql/GraphqlProvider';
import { UserContext } from '@orl/domain/session/useUser';
import { newClient, sandbox, signIn } from '@orl/testing/sandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useLeadManagementAnalytics } from './useLeadManagementAnalytics';

test('a step tells who takes it, and with which package once that is known', async () => {
  const track = jest.spyOn(segmentClient, 'track').mockResolvedValue(undefined);
  await signIn();
  const client = newClient();
  const wrapper = ({ children }: PropsWithChildren) => (
    <GraphqlProvider value={client}>
      <UserContext value={{ user: { id: '1001' } }}>{children}</UserContext>
    </GraphqlProvider>
  );
  const { result } = renderHook(useLeadManagementAnalytics, { wrapper });
  const early = result.current.sendEvent;

  early('landing');
  await waitFor(() => expect(result.current.sendEvent).not.toBe(early));
  result.current.sendEvent('click_lead_details', { lead_quality: 'hot' });
  renderHook(useLeadManagementAnalytics, { wrapper }).result.current.sendEvent('new_leads_prompt');

  const step = { category: 'unified_lead_management', label: 'event' };
  const metaData = {
    language: 'en',
    agentId: '1001',
    platform: 'Mobile App',
    device: 'android',
    marketplace: 'orl',
    accountType: 'NORMAL',
  };
  expect(track.mock.calls).toStrictEqual([
    ['unified_lead_management', { action: 'landing', ...step, metaData }],
    [
      'unified_lead_management',
      {
        action: 'click_lead_details',
        ...step,
        eventData: { lead_quality: 'hot' },
        metaData: { ...metaData, packageType: 'Premium' },
      },
    ],
    [
      'unified_lead_management',
      { action: 'new_leads_prompt', ...step, metaData: { ...metaData, packageType: 'Premium' } },
    ],
  ]);
  expect(JSON.parse(sandbox.requests[0]?.body ?? '').variables.skipReadvertise).toBe(false);
});
