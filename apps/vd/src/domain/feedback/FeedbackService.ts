import { Config } from '@core/env';
import { crashReporter } from '@platform/crash-reports';
import { NO_INTERNET_ERROR } from '@vd/base/constants/requests';
import { agentInsightsUrl } from '@vd/base/endpoints/urls';
import { RequestFailure } from '@vd/base/network/failures';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import type { Auth } from '@vd/domain/session/Auth';

interface ProductFeedback {
  comment: string;
  appStateStore: Pick<AppState, 'locale' | 'userAgent'>;
  authStore: Pick<Auth, 'agentId'>;
  /** Such as "DISLIKE". */
  feedbackType: string;
  product: string;
  /** The part of the product. */
  module?: string;
  /** What the feature was given, and what it returned. */
  inputData: unknown;
  outputData?: unknown;
}

/** What an agent says of one feature. */
export class FeedbackService {
  constructor(private readonly feedback: ProductFeedback) {}

  /** Never rejects: a failure is the result, named "Error". Offline there is none. */
  async postFeedback(): Promise<unknown> {
    const { appStateStore, authStore, ...said } = this.feedback;
    const { locale, userAgent } = appStateStore;
    const query = new URLSearchParams({ region: Config.COUNTRY, locale });
    try {
      return await NetworkService.post(
        `/feedback?${query}`,
        { data: { agentId: authStore.agentId, ...said } },
        { headers: { 'Content-Type': 'application/json', 'User-Agent': `feedback ${userAgent}` } },
        agentInsightsUrl(locale),
        'v2',
      );
    } catch (failure) {
      if (failure === NO_INTERNET_ERROR || NetworkService.isCancel(failure)) return undefined;
      crashReporter.captureException(failure);
      return failure instanceof RequestFailure ? failure : new Error(String(failure));
    }
  }
}
