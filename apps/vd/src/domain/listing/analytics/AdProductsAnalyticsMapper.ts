import { eventPayLoad } from '@vd/domain/analytics/eventPayLoad';
import { BaseMapper } from './BaseMapper';

export class AdProductsAnalyticsMapper extends BaseMapper {
  map({ ListingID, NoOfCredits }: { ListingID?: number | string; NoOfCredits?: number } = {}) {
    return {
      ...this.baseListingPayload,
      ...eventPayLoad({ ListingID: ListingID || undefined, NoOfCredits, ...this.origin }),
    };
  }
}
