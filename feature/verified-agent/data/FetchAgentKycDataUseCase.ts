import { injects } from '@core/injection';
import { success } from '@core/result';
import { KycApi, type KycQuery, type KycRecord } from '@core/services/agent-verification';
import { ObservableUseCase } from '@core/usecase';
import { from, map } from 'rxjs';

class VerifiedAgentRepository {
  constructor(private readonly api: KycApi) {}

  async fetchKycData(query: KycQuery) {
    const { data } = await this.api.getAgentKyc(query);
    return data;
  }
}
injects(VerifiedAgentRepository, [KycApi]);

export class FetchAgentKycDataUseCase extends ObservableUseCase<
  [query: KycQuery],
  KycRecord | undefined
> {
  constructor(private readonly repository: VerifiedAgentRepository) {
    super();
  }

  execute(query: KycQuery) {
    return from(this.repository.fetchKycData(query)).pipe(map(success));
  }

  /** Without an answer there is no card, and the agent misses nothing. */
  onException() {}
}
injects(FetchAgentKycDataUseCase, [VerifiedAgentRepository]);
