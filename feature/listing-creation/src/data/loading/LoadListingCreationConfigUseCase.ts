import { injects } from '@core/injection';
import type { FieldConfig } from '@core/local-database';
import { success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { from, map } from 'rxjs';
import { ListingRepository } from '../listing/ListingRepository';

export class LoadListingCreationConfigUseCase extends ObservableUseCase<
  [],
  readonly FieldConfig[]
> {
  constructor(private readonly listings: ListingRepository) {
    super();
  }

  execute() {
    return from(this.listings.getListingConfig()).pipe(map(success));
  }

  onException(exception: unknown, report: ReportException) {
    report(exception, {});
  }
}
injects(LoadListingCreationConfigUseCase, [ListingRepository]);
