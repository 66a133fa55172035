import { Config } from '@core/env';
import { vdKb9BaseUrl } from '@vd/shell/endpoints';
import { NetworkService } from '@vd/shell/network';
import { makeAutoObservable } from 'mobx';
import type { AppState } from '../AppState';
import { Progress, perform } from '../requests';
import { getHeader } from '../session/clientHeaders';

/** What the agent says of the app. */
export class Feedback {
  result = new Progress();

  constructor(private readonly appStateStore: AppState) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  resetStatus() {
    this.result = new Progress();
  }

  async sendFeedback(fields: object) {
    const { locale, userAgent } = this.appStateStore;
    await perform({
      task: 'sending feedback',
      progress: this.result,
      send: () =>
        NetworkService.post<{ errors?: unknown[] }>(
          `/site-feedback?region=${Config.COUNTRY}`,
          { data: { ...fields, userAgent } },
          { headers: getHeader(locale) },
          vdKb9BaseUrl(locale),
        ),
      show: ({ errors }) => this.result.end(errors),
    });
  }
}
