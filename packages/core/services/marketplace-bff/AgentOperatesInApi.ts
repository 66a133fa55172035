import { injects } from '@core/injection';
import { MarketplaceBffApi } from './MarketplaceBffApi';

interface HdbEstatesReply {
  data: { agentId: number; hdbEstates?: { code: string; description: string }[] };
}

/** Where the agent works. */
export class AgentOperatesInApi {
  constructor(private readonly api: MarketplaceBffApi) {}

  updateRegions(regions: string[]) {
    return this.api.put('bff/agent/agent-profile/operated-areas', { json: { regions } }).json();
  }

  updateHdbEstates(hdbEstatesCodes: string[]) {
    return this.api
      .put('bff/agent/agent-profile/hdb-estates', { json: { hdbEstatesCodes } })
      .json<HdbEstatesReply>();
  }
}
injects(AgentOperatesInApi, [MarketplaceBffApi], 'Singleton');
