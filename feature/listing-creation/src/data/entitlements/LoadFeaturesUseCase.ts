import { injects } from '@core/injection';
import type { FeaturesEntity } from '@core/local-database';
import { success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { map } from 'rxjs';
import { FeaturesRepository } from './FeaturesRepository';

export class LoadFeaturesUseCase extends ObservableUseCase<
  [],
  FeaturesEntity['features'] | undefined
> {
  constructor(private readonly features: FeaturesRepository) {
    super();
  }

  execute() {
    return this.features.observe().pipe(map(success));
  }

  onException(exception: unknown, report: ReportException) {
    report(exception);
  }
}
injects(LoadFeaturesUseCase, [FeaturesRepository]);
