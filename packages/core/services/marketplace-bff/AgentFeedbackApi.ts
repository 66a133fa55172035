import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import type { AgentProfileEntity } from '@core/local-database';
import { MarketplaceBffApi, marketplace } from './MarketplaceBffApi';

export type Review = NonNullable<AgentProfileEntity['featuredReviews']>[number];

/** What clients wrote about the agent. */
export class AgentFeedbackApi {
  constructor(private readonly api: MarketplaceBffApi) {}

  /** The good reviews, newest first, twenty from the offset on. */
  getFeaturedReviews({ offset }: { offset: number }) {
    const searchParams = {
      order: 'desc',
      sortBy: 'createdAt',
      size: 20,
      offset,
      minOverallRating: 4,
      locale: 'en',
      marketplace,
    };
    return this.api
      .get('bff/agent/agent-feedback/reviews', { searchParams })
      .json<{ data?: Review[] }>();
  }

  updateFeaturedReview({ reviewId }: { reviewId: string | number }) {
    const path = pathOf`bff/agent/agent-feedback/reviews/${reviewId}/featured`;
    return this.api
      .patch(path, { searchParams: { marketplace }, json: { isFeatured: true } })
      .json();
  }
}
injects(AgentFeedbackApi, [MarketplaceBffApi], 'Singleton');
