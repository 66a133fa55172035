import { BaseMapper } from './BaseMapper';
import { eventPayLoad } from './eventPayLoad';

export class AdProductsAnalyticsMapper extends BaseMapper {
  map({ ListingID, NoOfCredits }: { ListingID?: number | string; NoOfCredits?: number } = {}) {
    return {
      ...this.baseListingPayload,
      ...eventPayLoad({ ListingID: ListingID || undefined, NoOfCredits, ...this.origin }),
    };
  }
}
