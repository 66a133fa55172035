/*
 * Asks lead management how many leads one listing drew, with their sources, and returns the first
 * entry of the reply. A reply without entries ends in LeadSplitNotFound, so callers never receive
 * an empty split.
 */
import { injects } from '@core/injection';
import { LeadManagementApi } from './LeadManagementApi';

interface LeadSplitRequest {
  locale: string;
  agentId: string;
  marketplace: string;
  listingId: string;
  /** Calendar days. */
  startDate?: string;
  endDate?: string;
}

/** The leads of one listing, and the ways in which they came. */
export interface LeadSplit {
  totalLeads: number;
  sourceDistribution?: { source: string; count: number }[];
}

/** The service has no entry for a listing that nobody asked about. */
export class LeadSplitNotFound extends Error {}

export class LeadSplitGateway {
  constructor(private readonly api: LeadManagementApi) {}

  async fetchLeadSplit(request: LeadSplitRequest) {
    const { locale, agentId, marketplace, listingId, startDate, endDate } = request;
    // Days widen to full UTC days: 2024-05-31 as an end becomes 2024-05-31T23:59:59.999Z, so leads
    // of that last day still count. Each bound stays undefined on its own when its day is missing.
    const searchParams = {
      locale,
      agentId,
      marketplace,
      listingIds: listingId,
      showSourceDistribution: true,
      fromDate: startDate ? `${startDate}T00:00:00.000Z` : undefined,
      toDate: endDate ? `${endDate}T23:59:59.999Z` : undefined,
    };
    const { data } = await this.api
      .get('v3/lead-management/leads-count/listings', { searchParams })
      .json<{ data?: LeadSplit[] }>();
    const [split] = data ?? [];
    if (!split) {
      throw new LeadSplitNotFound('Lead Split data not found for the given listing and date range');
    }
    return split;
  }
}
injects(LeadSplitGateway, [LeadManagementApi]);
