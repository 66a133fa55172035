import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import type { KycQuery, KycRecord } from '@feature/listing-creation/src/data/agents/KycApi';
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
