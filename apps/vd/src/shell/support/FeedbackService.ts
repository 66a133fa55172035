import { Config } from '@core/env';
import { NO_INTERNET_ERROR } from '@vd/shell/constants/requests';
import { agentInsightsUrl } from '@vd/shell/endpoints';
import { crashReporter } from '@vd/shell/logging';
import { NetworkService, RequestFailure } from '@vd/shell/network';
import type { AppState } from '@vd/state/AppState';
import type { Auth } from '@vd/state/session/Auth';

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
