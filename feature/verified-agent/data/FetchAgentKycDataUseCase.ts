import { injects } from '@core/injection';
import { success } from '@core/result';
import type { KycQuery, KycRecord } from '@core/services/agent-verification';
import { ObservableUseCase } from '@core/usecase';
import { from, map } from 'rxjs';
import { VerifiedAgentRepository } from './VerifiedAgentRepository';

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
