import { injects } from '@core/injection';
import { success } from '@core/result';
import { ListingOverviewApi, type PerformanceReport } from '@core/services/agent-insights';
import { ObservableUseCase } from '@core/usecase';
import { from, map } from 'rxjs';
import { type ListRequest, toFetchListingsRequest } from './reportQueries';

/** A page of the report. */
export class FetchListingsUseCase extends ObservableUseCase<[ListRequest], PerformanceReport> {
  constructor(private readonly api: ListingOverviewApi) {
    super();
  }

  execute(request: ListRequest) {
    return from(this.api.fetchListings(request.agentId, toFetchListingsRequest(request))).pipe(
      map(success),
    );
  }

  onException() {}
}
injects(FetchListingsUseCase, [ListingOverviewApi]);
