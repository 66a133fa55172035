import { injects } from '@core/injection';
import { Loading, type Result, success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { from, map, type Observable, startWith } from 'rxjs';
import { AgentProfileRepository } from './AgentProfileRepository';

interface Options<Parameters extends unknown[]> {
  /** Off for what says nothing before its outcome. */
  isLoadingFirst?: boolean;
  /** What a report of an error says besides the error. */
  contextOf?: (...parameters: Parameters) => Record<string, unknown>;
}

/** One thing that the profile's repository can be asked for, as a class for the container. */
export function profileUseCase<Parameters extends unknown[], T>(
  ask: (repository: AgentProfileRepository, ...parameters: Parameters) => Promise<T>,
  { isLoadingFirst = true, contextOf }: Options<Parameters> = {},
) {
  class ProfileUseCase extends ObservableUseCase<Parameters, T> {
    constructor(private readonly repository: AgentProfileRepository) {
      super();
    }

    execute(...parameters: Parameters): Observable<Result<T>> {
      const outcome = from(ask(this.repository, ...parameters)).pipe(map(success));
      return isLoadingFirst ? outcome.pipe(startWith(Loading)) : outcome;
    }

    onException(exception: unknown, report: ReportException, ...parameters: Parameters) {
      report(exception, contextOf?.(...parameters));
    }
  }
  injects(ProfileUseCase, [AgentProfileRepository]);
  return ProfileUseCase;
}
