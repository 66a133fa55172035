import { injects } from '@core/injection';
import { MarketplaceBffApi, marketplace } from './MarketplaceBffApi';

/** The text with which the public profile speaks to property sellers. */
export class AgentSellerPitchApi {
  constructor(private readonly api: MarketplaceBffApi) {}

  updateAgentSellerPitch(pitch: object) {
    return this.api
      .patch('bff/agent/agent-profile/vendaro', { searchParams: { marketplace }, json: pitch })
      .json();
  }
}
injects(AgentSellerPitchApi, [MarketplaceBffApi], 'Singleton');
