import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { map } from 'rxjs';
import { ListingRuleRepository } from './ListingRuleRepository';

/** Sees to it that the rules for texts are there. */
export class FetchListingRuleUseCase extends ObservableUseCase<[], undefined> {
  constructor(private readonly rules: ListingRuleRepository) {
    super();
  }

  execute() {
    return this.rules.fetchIfEmpty().pipe(map(() => success()));
  }

  onException(exception: unknown, report: ReportException) {
    report(exception);
  }
}
injects(FetchListingRuleUseCase, [ListingRuleRepository]);
