import { eventPayLoad } from '@vd/domain/analytics/eventPayLoad';
import {
  getListingPerformanceCTA,
  getListingPerformanceRecomendation,
  getListingPerformanceStatus,
} from '../ad-products/listingPerformanceTexts';
import type { ListingPerformanceReport } from '../ad-products/PerformanceSuggestion';
import { BaseMapper } from './BaseMapper';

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
