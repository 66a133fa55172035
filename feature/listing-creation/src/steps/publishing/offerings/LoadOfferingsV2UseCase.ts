import { injects } from '@core/injection';
import { Loading, success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { from, map, startWith } from 'rxjs';
import type { ProductGroupTypeCode } from '../../../data/listings-wrapper/codes';
import { DeskoraResource } from '../../../data/listings-wrapper/DeskoraResource';
import type { OfferingProduct } from '../../../data/listings-wrapper/OfferingProduct';

type Parameters = [
  listingId: number,
  groupTypeCodes: ProductGroupTypeCode,
  includeBalance?: boolean,
];

/** What the portals offer for a listing, in every kind of credit. */
export class LoadOfferingsV2UseCase extends ObservableUseCase<Parameters, OfferingProduct[]> {
  constructor(private readonly api: DeskoraResource) {
    super();
  }

  execute(...[listingId, groupTypeCodes, includeBalance = false]: Parameters) {
    const offerings = this.api.getOfferingsV2(listingId, groupTypeCodes, includeBalance);
    return from(offerings).pipe(
      map(({ products }) => success(products)),
      startWith(Loading),
    );
  }

  onException(exception: unknown, report: ReportException, listingId: number) {
    report(exception, { listingId });
  }
}
injects(LoadOfferingsV2UseCase, [DeskoraResource]);
