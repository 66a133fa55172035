import { Config } from '@core/env';
import { FeedbackRating, FeedbackType } from '@core/services/agent-insights/performanceCodes';
import { agentInsightsUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { featureStore } from '@vd/domain/featureStore';
import {
  FEEDBACK_DRAFT,
  FEEDBACK_EXIT_COUNT_KEY_PREFIX,
} from '@vd/domain/listing/performance/performanceCodes';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { Storage } from '@vd/domain/storage/Storage';
import { makeAutoObservable, runInAction } from 'mobx';

interface Feedback {
  rating?: FeedbackRating;
  comment: string;
}

/** How long the thanks for a feedback show, in milliseconds. */
const thanksTime = 4000;
/** After so many times without an answer, or one answer, an agent is asked no more. */
const mostExits = 5;

const noFeedback: Feedback = { comment: '' };

/** What an agent thinks of the numbers about a listing. */
export class PerformanceFeedback {
  /** What the screen says below the numbers. */
  prompt?: 'give' | 'resume' | 'thanks' = undefined;
  lpiFeedbackRating = noFeedback;
  showFeedbackModal = false;
  sending = new Progress();
  private listingId = '';
  private thanksTimer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
  ) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Looks up what to ask the agent about the listing. */
  async turnTo(listingId: string) {
    this.clear();
    this.listingId = listingId;
    const [draft, exits] = await Promise.all([
      Storage.getItem(this.draftKey),
      Storage.getItem(this.exitsKey),
    ]);
    runInAction(() => {
      if (this.listingId !== listingId) return;
      if (draft) this.prompt = 'resume';
      else if (Number(exits ?? 0) < mostExits) this.prompt = 'give';
    });
  }

  open(rating: FeedbackRating) {
    this.showFeedbackModal = true;
    this.setFeedbackRating(rating);
  }

  setFeedbackRating(rating: FeedbackRating) {
    this.lpiFeedbackRating = { ...this.lpiFeedbackRating, rating };
  }

  setComment(comment: string) {
    this.lpiFeedbackRating = { ...this.lpiFeedbackRating, comment };
  }

  /** Brings back what the agent has not sent. */
  async resumeFeedback() {
    this.showFeedbackModal = true;
    const { draftKey } = this;
    const draft: Partial<Feedback> = Object(await Storage.getItem(draftKey));
    runInAction(() => {
      if (draftKey !== this.draftKey) return;
      const { rating, comment = '' } = { ...this.lpiFeedbackRating, ...draft };
      this.lpiFeedbackRating = { rating, comment };
    });
  }

  /** Keeps what was written for another time, and nothing of what was deleted. */
  async leave() {
    if (!this.showFeedbackModal) return;
    this.showFeedbackModal = false;
    if (!this.sending.loading) this.sending = new Progress();
    const { draftKey, exitsKey, lpiFeedbackRating: draft } = this;
    if (draft.comment.trim()) {
      this.prompt = 'resume';
      await Storage.setItem(draftKey, draft);
    } else {
      this.prompt = 'give';
      await Storage.removeItem(draftKey);
    }
    await Storage.setItem(exitsKey, `${Number((await Storage.getItem(exitsKey)) ?? 0) + 1}`);
  }

  async postFeedback() {
    if (this.sending.loading) return;
    const { rating, comment } = this.lpiFeedbackRating;
    const { draftKey, exitsKey, listingId } = this;
    const { locale } = this.appStateStore;
    const isDone = await perform({
      task: 'posting feedback on listing performance',
      progress: this.sending,
      send: async () => {
        const { success } = await NetworkService.post<{ success?: boolean }>(
          `/listing-performance/feedback?region=${Config.COUNTRY}&locale=${locale}`,
          {
            data: {
              listingId,
              agentId: this.authStore.agentId,
              feedbackType:
                rating === FeedbackRating.Positive ? FeedbackType.Like : FeedbackType.Dislike,
              comment,
            },
          },
          { headers: { 'Content-Type': 'application/json' } },
          agentInsightsUrl(locale),
        );
        if (!success) throw new Error('The feedback was not taken');
      },
    });
    if (!isDone) return;
    Storage.removeItem(draftKey);
    Storage.setItem(exitsKey, `${mostExits}`);
    if (draftKey === this.draftKey) this.thank();
  }

  clear() {
    clearTimeout(this.thanksTimer);
    this.prompt = undefined;
    this.lpiFeedbackRating = noFeedback;
    this.showFeedbackModal = false;
    this.sending = new Progress();
    this.listingId = '';
  }

  private thank() {
    this.lpiFeedbackRating = noFeedback;
    this.showFeedbackModal = false;
    this.prompt = 'thanks';
    this.thanksTimer = setTimeout(() => {
      runInAction(() => {
        this.prompt = undefined;
      });
    }, thanksTime);
  }

  // One draft for each listing, in the device's storage.
  private get draftKey() {
    return `${FEEDBACK_DRAFT}${this.authStore.agentId}_${this.listingId}`;
  }

  private get exitsKey() {
    return `${FEEDBACK_EXIT_COUNT_KEY_PREFIX}${this.authStore.agentId}`;
  }
}

export const performanceFeedbackOf = featureStore(
  (app) => new PerformanceFeedback(app.auth, app.appState),
);
