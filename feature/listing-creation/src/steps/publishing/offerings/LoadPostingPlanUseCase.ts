import { injects } from '@core/injection';
import { Loading, success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { from, map, startWith } from 'rxjs';
import { DeskoraResource } from '../../../data/listings-wrapper/DeskoraResource';
import type { OfferingProduct } from '../../../data/listings-wrapper/OfferingProduct';

/** What the portals offer for a listing to agents without unified ad products. */
export class LoadPostingPlanUseCase extends ObservableUseCase<[id: number], OfferingProduct[]> {
  constructor(private readonly api: DeskoraResource) {
    super();
  }

  execute(id: number) {
    return from(this.api.getOfferings(id)).pipe(
      map(({ products }) => success(products)),
      startWith(Loading),
    );
  }

  onException(exception: unknown, report: ReportException, id: number) {
    report(exception, { id });
  }
}
injects(LoadPostingPlanUseCase, [DeskoraResource]);
