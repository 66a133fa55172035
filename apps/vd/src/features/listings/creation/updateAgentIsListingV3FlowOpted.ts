import { pathOf } from '@core/http';
import { agentApiUrl } from '@vd/shell/endpoints';
import { NetworkService } from '@vd/shell/network';

/** Records whether the agent creates listings in the newer way. */
export const updateAgentIsListingV3FlowOpted = (
  userId: number | string,
  isListingV3FlowOpted: boolean,
  locale: string,
  region: string,
) =>
  NetworkService.patch(
    `${pathOf`/agent/${userId}`}?locale=${locale}&region=${region}`,
    { data: { isListingV3FlowOpted, audit: { userId } } },
    { headers: { 'Content-Type': 'application/json' } },
    agentApiUrl(locale),
    'v3',
  );
