import {
  getListingPerformanceCTA,
  getListingPerformanceRecomendation,
  getListingPerformanceStatus,
} from '@vd/features/listings/model/ad-products/listingPerformanceTexts';
import type { ListingPerformanceReport } from '@vd/features/listings/model/ad-products/PerformanceSuggestion';
import { BaseMapper } from './BaseMapper';
import { eventPayLoad } from './eventPayLoad';

export class PerformanceAnalyticMapper extends BaseMapper {
  map({ suggestions, fact }: ListingPerformanceReport) {
    const { listing, agentId, formatMessage = ({ id }) => id } = this.options;
    const { charges, products, property } = listing ?? {};
    const action = suggestions?.[0]?.action;
    return {
      ...this.baseListingPayload,
      ...eventPayLoad({
        Status: getListingPerformanceStatus(fact?.views?.status, formatMessage),
        PropertySubType: property?.typeGroup,
        Message: getListingPerformanceRecomendation(action, charges, products, formatMessage),
        CTA: getListingPerformanceCTA(action, charges, products, formatMessage),
        ListingID: this.baseListingPayload.listingID,
        AgentID: agentId === undefined ? undefined : String(agentId),
      }),
    };
  }
}
