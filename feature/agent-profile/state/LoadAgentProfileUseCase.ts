import { injects } from '@core/injection';
import type { AgentProfileEntity } from '@core/local-database';
import { Loading, type Result, success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { map, type Observable, startWith } from 'rxjs';
import { AgentProfileRepository } from '../data/AgentProfileRepository';

type AgentId = number | undefined;

/** Loads the profile, and then follows it. */
export class LoadAgentProfileUseCase extends ObservableUseCase<[AgentId], AgentProfileEntity> {
  constructor(private readonly repository: AgentProfileRepository) {
    super();
  }

  execute(agentId: AgentId): Observable<Result<AgentProfileEntity>> {
    return this.repository
      .observeAgentProfile(agentId ?? '')
      .pipe(map(success), startWith(Loading));
  }

  onException(exception: unknown, report: ReportException, agentId: AgentId) {
    report(exception, { id: agentId });
  }
}
injects(LoadAgentProfileUseCase, [AgentProfileRepository]);
