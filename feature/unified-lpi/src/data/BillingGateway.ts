import { injects } from '@core/injection';
import { UtilizedCreditApi } from '@core/services/billing';

export class BillingGateway {
  constructor(private readonly api: UtilizedCreditApi) {}

  fetchUtilizedCreditInfo(request: Parameters<UtilizedCreditApi['fetchUtilizedCreditInfo']>[0]) {
    return this.api.fetchUtilizedCreditInfo(request);
  }
}
injects(BillingGateway, [UtilizedCreditApi]);
