import { Config } from '@core/env';
import { Newest } from '@core/lifecycle';
import { bffUrl } from '@vd/shell/endpoints';
import { NetworkService } from '@vd/shell/network';
import { makeAutoObservable, observableRef } from 'mobx';
import type { AppState } from '../AppState';
import { forgetWithAgent, perform } from '../requests';

const none = { archived: 0, inbox: 0, new: 0 };

/** How many messages the agent has in each folder. */
export class Messages {
  messagesData = none;
  private readonly fetches = new Newest();

  constructor(private readonly appStateStore: AppState) {
    makeAutoObservable(this, { messagesData: observableRef }, { autoBind: true });
    forgetWithAgent(this, 'messagesData');
  }

  async fetchMessagesCount() {
    await perform({
      task: 'fetching messages count',
      fetches: this.fetches,
      send: () =>
        NetworkService.get<Partial<typeof none>>(
          `/message/count?region=${Config.COUNTRY}`,
          {},
          {},
          bffUrl(this.appStateStore.locale),
        ),
      show: (counts) => {
        this.messagesData = { ...none, ...counts };
      },
      fail: () => {
        this.messagesData = none;
      },
    });
  }
}
