import { injects } from '@core/injection';
import { Loading, success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { from, map, startWith } from 'rxjs';
import { type CreditSummary, ListingsApi } from '../listings-wrapper/ListingsApi';

export class LoadCreditSummaryUseCase extends ObservableUseCase<[], CreditSummary> {
  constructor(private readonly listings: ListingsApi) {
    super();
  }

  execute() {
    const summary = this.listings.getCreditSummary({ includeConversion: true });
    return from(summary).pipe(map(success), startWith(Loading));
  }

  onException(exception: unknown, report: ReportException) {
    report(exception);
  }
}
injects(LoadCreditSummaryUseCase, [ListingsApi]);
