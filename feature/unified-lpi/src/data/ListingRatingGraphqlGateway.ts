/*
 * Finds out how a listing rates against its competitors in a period and which card variant shows
 * that. The gateway builds the query variables, ListingRatingCardApi posts them, and dataOf turns
 * GraphQL errors into exceptions before the card is read. A missing card is an error too, while
 * missing fields inside a card get defaults.
 */
import { injects } from '@core/injection';
import { ListingInsightsCardVariant } from '../constants/enums';
import {
  LISTING_RATING_AREA_MATCH_TYPE,
  LISTING_RATING_TIER_TO_VARIANT_MAP,
} from '../constants/serviceCodes';
import { DataEngineeringAgentInsightsApi } from './DataEngineeringAgentInsightsApi';
import { dataOf, type GraphqlReply, type GraphqlRequest, missingData } from './graphql';

interface RatingRequest {
  listingId: string;
  countryCode: string;
  startDate: string;
  endDate: string;
}

/** A listing among its competitors. */
export interface LpiListingRating {
  listingCardVariant: ListingInsightsCardVariant;
  competitorsCount: number;
}

const LISTING_RATING_CARD_QUERY = `
  query ListingRatingCard($input: ListingRatingInput!) {
    listingRatingCard(input: $input) {
      competitorCount
      rating
    }
  }
`;

interface ListingRatingCard {
  listingRatingCard?: { competitorCount?: number | null; rating?: string | null } | null;
}

class ListingRatingCardApi {
  constructor(private readonly api: DataEngineeringAgentInsightsApi) {}

  fetchRating(body: GraphqlRequest) {
    return this.api.post('v1/graphql', { json: body }).json<GraphqlReply<ListingRatingCard>>();
  }
}
injects(ListingRatingCardApi, [DataEngineeringAgentInsightsApi], 'Singleton');

export class ListingRatingGraphqlGateway {
  constructor(private readonly api: ListingRatingCardApi) {}

  async fetchRating(request: RatingRequest): Promise<LpiListingRating> {
    const { listingId, countryCode, startDate, endDate } = request;
    // Callers can't choose how the area is matched; the same constant goes into each request.
    const areaMatchType = LISTING_RATING_AREA_MATCH_TYPE;
    const reply = await this.api.fetchRating({
      query: LISTING_RATING_CARD_QUERY,
      variables: { input: { listingId, countryCode, startDate, endDate, areaMatchType } },
    });
    // dataOf has to come first: a reply can hold both errors and a card, and then the card must
    // not be used.
    const card = dataOf(reply)?.listingRatingCard;
    if (!card) throw missingData('listingRatingCard');
    // A tier that is null or not in the map becomes NotEnoughDaysLive, and a missing count becomes
    // 0. So { rating: "UNHEARD_OF", competitorCount: null } still gives a usable result.
    return {
      listingCardVariant:
        LISTING_RATING_TIER_TO_VARIANT_MAP[card.rating ?? ''] ??
        ListingInsightsCardVariant.NotEnoughDaysLive,
      competitorsCount: card.competitorCount ?? 0,
    };
  }
}
injects(ListingRatingGraphqlGateway, [ListingRatingCardApi]);
