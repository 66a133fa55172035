import { injects } from '@core/injection';
import { BillingApi } from './BillingApi';

interface UtilizedCreditRequest {
  country: string;
  agentId: string;
  minLastUpdated: string;
  maxLastUpdated: string;
  listingId?: string;
}

type Period = 'listingStartDate' | 'productStartDate' | 'startDate';
type PeriodEnd = 'listingEndDate' | 'productEndDate' | 'endDate';

/** One charge for an ad product. Its dates are timestamps that begin with the day. */
export interface UtilizedCredit {
  action: string;
  chargedInfo?: Partial<Record<Period | PeriodEnd, string>>;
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
      .json<{ records: UtilizedCredit[] }>();
  }
}
injects(UtilizedCreditApi, [BillingApi], 'Singleton');
