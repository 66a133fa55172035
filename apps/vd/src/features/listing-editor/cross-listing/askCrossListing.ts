import { agentPartnerGraphqlUrl } from '@vd/base/endpoints/urls';
import type { GraphqlReply } from '@vd/base/network/dataOf';
import { dataOf } from '@vd/base/network/dataOf';
import { NetworkService } from '@vd/base/network/NetworkService';

/** Asks the service that carries listings over to the Orlenta portal. Rejects when it refuses. */
export const askCrossListing = async <Data extends object>(
  locale: string,
  query: string,
  variables?: object,
) =>
  dataOf(
    await NetworkService.graphqlService<GraphqlReply<Data>>(agentPartnerGraphqlUrl(locale) ?? '', {
      data: { query, variables },
    }),
  );
