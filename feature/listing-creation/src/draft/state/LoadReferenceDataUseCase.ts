import { injects } from '@core/injection';
import type { ReferenceDataEntity } from '@core/local-database';
import { success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { from, map } from 'rxjs';
import { ReferenceDataRepository } from '../../data/references/ReferenceDataRepository';

/** Finds the entries of some reference lists among those that the wizard has fetched. */
export class LoadReferenceDataUseCase extends ObservableUseCase<
  [types: string[]],
  ReferenceDataEntity[]
> {
  constructor(private readonly references: ReferenceDataRepository) {
    super();
  }

  execute(types: string[]) {
    return from(this.references.get(types)).pipe(map(success));
  }

  onException(exception: unknown, report: ReportException, types: string[]) {
    report(exception, { types });
  }
}
injects(LoadReferenceDataUseCase, [ReferenceDataRepository]);
