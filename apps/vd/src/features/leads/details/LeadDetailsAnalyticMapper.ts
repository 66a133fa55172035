import { BaseMapper } from '@vd/domain/listing/analytics/BaseMapper';

interface LeadDetails {
  ctaOnClick?: string;
  otherCtaOnClick?: string;
  source?: string;
  timesEnquired?: number;
  leadId?: string;
  leadCreatedTime?: string;
  lastInterestShown?: string;
  leadQuality?: string;
  email?: string | null;
  via?: string;
}

export class LeadDetailsAnalyticMapper extends BaseMapper {
  map(lead: LeadDetails) {
    return {
      eventData: {
        ...(lead.ctaOnClick && { cta: lead.ctaOnClick }),
        ...(lead.otherCtaOnClick && { other_cta: lead.otherCtaOnClick }),
        source: lead.source,
        enquirer_times: lead.timesEnquired,
        lead_id: lead.leadId,
        time_created: lead.leadCreatedTime,
        last_interest_shown: lead.lastInterestShown,
        lead_quality: lead.leadQuality,
        email: lead.email,
        via: lead.via,
      },
    };
  }
}
