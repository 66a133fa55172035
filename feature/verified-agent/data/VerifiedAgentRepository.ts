import { injects } from '@core/injection';
import { KycApi, type KycQuery } from '@core/services/agent-verification';

export class VerifiedAgentRepository {
  constructor(private readonly api: KycApi) {}

  async fetchKycData(query: KycQuery) {
    const { data } = await this.api.getAgentKyc(query);
    return data;
  }
}
injects(VerifiedAgentRepository, [KycApi]);
