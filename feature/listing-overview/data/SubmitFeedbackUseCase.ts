/*
 * Turns an agent's rating and comment into one feedback request and reduces the reply to a bare
 * success. A request without a rating ends early, also with success, and never reaches the API.
 */
import { type BuildProfileId, brandOf, buildProfileId } from '@core/env';
import { injects } from '@core/injection';
import { success } from '@core/result';
import { ListingOverviewApi } from '@core/services/agent-insights';
import { ObservableUseCase } from '@core/usecase';
import { from, map, of } from 'rxjs';

export interface FeedbackRequest {
  agentId: string;
  /** "thumbsUp" is a positive rating, any other text a negative one. */
  value: string;
  comment: string;
}

const toFeedbackType = (value: string) => (value === 'thumbsUp' ? 'LIKE' : 'DISLIKE');

export class SubmitFeedbackUseCase extends ObservableUseCase<[FeedbackRequest]> {
  constructor(
    private readonly api: ListingOverviewApi,
    private readonly profile: BuildProfileId,
  ) {
    super();
  }

  /** Without a rating there is nothing to send. */
  execute({ agentId, value, comment }: FeedbackRequest) {
    // An empty value has to stop here, because toFeedbackType would turn it into DISLIKE.
    if (!value) return of(success());
    const feedback = {
      agentId,
      feedbackType: toFeedbackType(value),
      product: 'LPI',
      module: 'ALL_LISTINGS_OVERVIEW',
      comment,
      inputData: { marketplace: brandOf(this.profile) },
    };
    // The body of the reply is dropped; a rejected promise becomes an error of the stream.
    return from(this.api.submitFeedback(feedback)).pipe(map(() => success()));
  }

  onException() {}
}
// The tokens stand in the order of the constructor's parameters and must be changed together with
// them.
injects(SubmitFeedbackUseCase, [ListingOverviewApi, buildProfileId]);
