import { injects } from '@core/injection';
import { Loading, type Result, success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { defer, type Observable, startWith } from 'rxjs';
import { ListingRepository } from '../../../data/listing/ListingRepository';

/** Finds out what units like this one are offered and sold for. The draft keeps the answer. */
export class LoadPriceInsightUseCase extends ObservableUseCase<[draftId: string], undefined> {
  constructor(private readonly listings: ListingRepository) {
    super();
  }

  execute(draftId: string): Observable<Result<undefined>> {
    return defer(async () => {
      const { priceValue } = await this.listings.get(draftId);
      if (priceValue) await this.listings.loadPriceInsight(draftId);
      return success();
    }).pipe(startWith(Loading));
  }

  onException(exception: unknown, report: ReportException, id: string) {
    report(exception, { id });
  }
}
injects(LoadPriceInsightUseCase, [ListingRepository]);
