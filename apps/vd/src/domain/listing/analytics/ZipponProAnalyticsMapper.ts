import { eventPayLoad } from '@vd/domain/analytics/eventPayLoad';
import { BaseMapper } from './BaseMapper';

interface ZipponPro {
  plan_locked?: boolean;
  plan_name?: string;
  plan_credits?: number;
  is_new?: boolean;
  slots_left?: number;
  credits?: number;
  status?: string;
  popup_name?: string;
}

export class ZipponProAnalyticsMapper extends BaseMapper {
  map({ credits, ...plan }: ZipponPro = {}) {
    const { listingID, propertyType, listingType } = this.baseListingPayload;
    return {
      ...this.baseListingPayload,
      ...eventPayLoad({
        listingId: listingID,
        propertyType,
        listingType,
        credits,
        ...Object.fromEntries(Object.entries(plan).filter(([, value]) => value)),
      }),
    };
  }
}
