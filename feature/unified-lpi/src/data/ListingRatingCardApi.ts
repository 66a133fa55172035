/*
 * Posts a GraphQL request for a listing's rating among its competitors and types the JSON that
 * comes back.
 */
import { injects } from '@core/injection';
import { DataEngineeringAgentInsightsApi } from './DataEngineeringAgentInsightsApi';
import type { GraphqlReply, GraphqlRequest } from './graphql';

export const LISTING_RATING_CARD_QUERY = `
  query ListingRatingCard($input: ListingRatingInput!) {
    listingRatingCard(input: $input) {
      competitorCount
      rating
    }
  }
`;

/**
 * The card and both of its fields may be null or missing, so readers must check each level.
 */
interface ListingRatingCard {
  listingRatingCard?: { competitorCount?: number | null; rating?: string | null } | null;
}

export class ListingRatingCardApi {
  constructor(private readonly api: DataEngineeringAgentInsightsApi) {}

  /**
   * GraphQL errors stay inside the resolved reply, so the caller has to look at them before using
   * the data.
   */
  fetchRating(body: GraphqlRequest) {
    return this.api.post('v1/graphql', { json: body }).json<GraphqlReply<ListingRatingCard>>();
  }
}
injects(ListingRatingCardApi, [DataEngineeringAgentInsightsApi], 'Singleton');
