import { crashReporter } from '@platform/crash-reports';
import { NO_INTERNET_ERROR } from '@vd/base/constants/requests';
import { haldenAPIServiceURL } from '@vd/base/endpoints/urls';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { NET_INFO } from '@vd/base/navigation/routes';
import type { GraphqlReply } from '@vd/base/network/dataOf';
import { dataOf } from '@vd/base/network/dataOf';
import { statusOf } from '@vd/base/network/failures';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { UnitInsightsData } from '../store/UnitInsightsData';
import { tryingAgain } from './recovery';

interface HaldenRequest {
  query: string;
  variables: object;
  headers?: Record<string, string>;
}

const isDown = (failure: unknown) => [500, 502, 503, 504].includes(statusOf(failure) ?? 0);

/**
 * Asks the transaction service. A failure is kept in the store, and rejects; during an outage the
 * agent is offered to try again.
 */
export async function handleGraphQLCall<Data extends object>(
  { query, variables, headers = { 'Content-Type': 'application/json' } }: HaldenRequest,
  locale: string,
  store: Pick<UnitInsightsData, 'setHaldenLoading' | 'setHaldenError'>,
  retry: () => Promise<unknown>,
  isOutage = isDown,
) {
  const url = `${haldenAPIServiceURL(locale)}/v2/graphql`;
  store.setHaldenLoading(true);
  try {
    const data = { query, variables };
    const reply = await NetworkService.graphqlService<GraphqlReply<Data>>(url, { data, headers });
    // Where nothing was sold, there is nothing to tell.
    return reply.data && !reply.errors ? reply.data : dataOf(reply);
  } catch (failure) {
    if (NetworkService.isCancel(failure)) throw failure;
    store.setHaldenError(String(failure));
    if (failure !== NO_INTERNET_ERROR) crashReporter.captureException(failure);
    if (isOutage(failure)) {
      NavigationService.navigate(NET_INFO, { onTryAgain: tryingAgain(retry) });
    }
    throw failure;
  } finally {
    store.setHaldenLoading(false);
  }
}
