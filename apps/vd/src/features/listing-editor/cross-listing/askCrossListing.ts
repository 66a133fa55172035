import { agentPartnerGraphqlUrl } from '@vd/shell/endpoints';
import { dataOf, type GraphqlReply, NetworkService } from '@vd/shell/network';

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
