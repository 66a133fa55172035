import { injects } from '@core/injection';
import { BillingApi } from './BillingApi';

interface UtilizedCreditRequest {
  country: string;
  agentId: string;
  minLastUpdated: string;
  maxLastUpdated: string;
  listingId?: string;
}

/** One charge for an ad product. Its dates are timestamps that begin with the day. */
export interface UtilizedCredit {
  /** What was paid for, as ZIPPON_PRO. */
  action: string;
  chargedInfo?: {
    listingStartDate?: string;
    listingEndDate?: string;
    productStartDate?: string;
    productEndDate?: string;
    startDate?: string;
    endDate?: string;
  };
  lastUpdated: string;
}

export class UtilizedCreditApi {
  constructor(private readonly api: BillingApi) {}

  /** The credits that the agent's listings used, or one of them. */
  fetchUtilizedCreditInfo({
    country,
    agentId,
    minLastUpdated,
    maxLastUpdated,
    listingId,
  }: UtilizedCreditRequest) {
    const searchParams = { country, agentId, minLastUpdated, maxLastUpdated, listingId };
    return this.api
      .get('v1/utilized-credit-info', { searchParams })
      .json<{ records?: UtilizedCredit[] }>();
  }
}
injects(UtilizedCreditApi, [BillingApi], 'Singleton');
