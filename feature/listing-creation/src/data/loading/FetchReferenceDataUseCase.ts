import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { map } from 'rxjs';
import { ReferenceDataRepository } from '../references/ReferenceDataRepository';

/** Has the choices for the fields at hand. */
export class FetchReferenceDataUseCase extends ObservableUseCase {
  constructor(private readonly references: ReferenceDataRepository) {
    super();
  }

  execute() {
    return this.references.fetchIfEmpty().pipe(map(() => success()));
  }

  onException(exception: unknown, report: ReportException) {
    report(exception);
  }
}
injects(FetchReferenceDataUseCase, [ReferenceDataRepository]);
