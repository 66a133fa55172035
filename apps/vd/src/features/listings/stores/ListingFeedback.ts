import { Config } from '@core/env';
import { listingFeedbackUrl } from '@vd/shell/endpoints';
import { NetworkService } from '@vd/shell/network';
import type { AppState } from '@vd/state/AppState';
import { perform } from '@vd/state/requests';
import type { Auth } from '@vd/state/session';
import { PromptType } from '../model';

/** Reads what the platform asks the agent about listings. */
export class ListingFeedback {
  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
  ) {}

  async fetchListingPrompts(params: object) {
    let prompts: object[] = [];
    await perform({
      task: 'fetching listing prompts',
      send: () =>
        NetworkService.get<object[] | undefined>(
          '/listing/prompts',
          {
            data: {
              region: Config.COUNTRY,
              brand: 'vd',
              agentId: `${this.authStore.agentId || ''}`,
              scope: 'DESKORA',
              ...params,
            },
          },
          {},
          listingFeedbackUrl(),
        ),
      show: (reply) => {
        prompts = reply ?? [];
      },
    });
    return prompts;
  }

  getFeedbackPromptCount = async () => {
    const types = [PromptType.NlaConfirmedPrompt, PromptType.NlaWarningPrompt];
    return (await this.fetchListingPrompts({ columns: ['listingId'], types })).length;
  };
}
