/*
 * Sends a user's feedback on a listing through ListingPerformanceGateway and answers with a
 * success once the post resolves.
 */
import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { from, map } from 'rxjs';
import { type Feedback, ListingPerformanceGateway } from './ListingPerformanceGateway';

interface PostedFeedback {
  listingId: string;
  agentId: string;
  country: string;
  locale: string;
  feedback: Feedback;
  product: string;
  /** The part of the product that it is about. */
  module: string;
}

export class PostFeedbackUseCase extends ObservableUseCase<[PostedFeedback]> {
  constructor(private readonly gateway: ListingPerformanceGateway) {
    super();
  }

  /**
   * The gateway takes its arguments by position, nearly all of them strings, so a swapped pair
   * would still compile. The country goes in as the region.
   */
  execute({ listingId, agentId, country, locale, feedback, product, module }: PostedFeedback) {
    return from(
      this.gateway.postFeedback(listingId, agentId, country, locale, feedback, product, module),
    ).pipe(map(success));
  }

  onException() {}
}
injects(PostFeedbackUseCase, [ListingPerformanceGateway]);
