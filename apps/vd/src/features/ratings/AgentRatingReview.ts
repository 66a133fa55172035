import { Config } from '@core/env';
import { Newest } from '@core/lifecycle';
import { agentPerformanceUrl } from '@vd/shell/endpoints';
import { NetworkService } from '@vd/shell/network';
import type { AppState } from '@vd/state/AppState';
import { forgetWithAgent, Progress, perform } from '@vd/state/requests';
import type { Auth } from '@vd/state/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';

interface ReviewOverview {
  responseData?: {
    averageRating?: number;
    reviewsReceived?: number;
    reviewsChallenged?: number;
  };
}

/** What clients say of the agent. */
export class AgentRatingReview {
  agentReviewOverview: ReviewOverview | null = null;
  /** Shows all reviews; otherwise those that the agent has appealed. */
  isAllFilterSelected = true;
  readonly fetchReviewOverviewInfo = new Progress({ loading: true });
  private readonly overviewFetches = new Newest();

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
  ) {
    makeAutoObservable(this, { agentReviewOverview: observableRef }, { autoBind: true });
    forgetWithAgent(this, 'agentReviewOverview', 'isAllFilterSelected');
  }

  async fetchReviewOverview() {
    const { agentId } = this.authStore;
    const { locale } = this.appStateStore;
    if (!agentId) {
      this.fetchReviewOverviewInfo.end('Agent ID is missing');
      return;
    }
    await perform({
      task: 'fetching review overview data',
      progress: this.fetchReviewOverviewInfo,
      fetches: this.overviewFetches,
      send: () =>
        NetworkService.get<ReviewOverview>(
          '/agent-feedback/agent/reviewOverview',
          { data: { agentId, region: Config.COUNTRY.toUpperCase(), locale } },
          {},
          agentPerformanceUrl(locale),
        ),
      show: (overview) => {
        this.agentReviewOverview = overview;
      },
    });
  }
}
