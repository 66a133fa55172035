import { injects } from '@core/injection';
import { ListingInsightsCardVariant } from '../constants/enums';
import {
  LISTING_RATING_AREA_MATCH_TYPE,
  LISTING_RATING_TIER_TO_VARIANT_MAP,
} from '../constants/serviceCodes';
import { dataOf, missingData } from './graphql';
import { LISTING_RATING_CARD_QUERY, ListingRatingCardApi } from './ListingRatingCardApi';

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

export class ListingRatingGraphqlGateway {
  constructor(private readonly api: ListingRatingCardApi) {}

  async fetchRating(request: RatingRequest): Promise<LpiListingRating> {
    const { listingId, countryCode, startDate, endDate } = request;
    const areaMatchType = LISTING_RATING_AREA_MATCH_TYPE;
    const reply = await this.api.fetchRating({
      query: LISTING_RATING_CARD_QUERY,
      variables: { input: { listingId, countryCode, startDate, endDate, areaMatchType } },
    });
    const card = dataOf(reply)?.listingRatingCard;
    if (!card) throw missingData('listingRatingCard');
    return {
      listingCardVariant:
        LISTING_RATING_TIER_TO_VARIANT_MAP[card.rating ?? ''] ??
        ListingInsightsCardVariant.NotEnoughDaysLive,
      competitorsCount: card.competitorCount ?? 0,
    };
  }
}
injects(ListingRatingGraphqlGateway, [ListingRatingCardApi]);
