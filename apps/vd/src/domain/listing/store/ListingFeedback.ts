import { Config } from '@core/env';
import { listingFeedbackUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { PromptType } from '../PromptType';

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
