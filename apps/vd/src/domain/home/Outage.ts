import { Config } from '@core/env';
import { Newest } from '@core/lifecycle';
import { OutageStatus } from '@vd/base/constants/requests';
import { outageUrl } from '@vd/base/endpoints/urls';
import { refusalOf } from '@vd/base/network/failures';
import type { WholeReply } from '@vd/base/network/NetworkService';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { perform } from '@vd/domain/requests/perform';
import { makeAutoObservable, observableRef } from 'mobx';

interface Communication {
  status?: string;
  /** The parts of the app that it concerns. */
  alertLocations?: string[];
  /** By locale. */
  formattedMessage?: Record<string, string>;
}

/** What the operator says of services that are out of order. */
export class Outage {
  outageComm: Record<string, string> = {};
  /** My Listings is concerned. */
  isBadgeVisible = false;
  isLoading = false;
  private readonly fetches = new Newest();

  constructor(private readonly appStateStore: AppState) {
    makeAutoObservable(this, { outageComm: observableRef }, { autoBind: true });
  }

  get outageCommMessage() {
    return this.outageComm[this.appStateStore.locale] ?? Object.values(this.outageComm)[0];
  }

  async fetchOutageComm(onError?: (description?: string) => void) {
    await perform({
      task: 'fetching outage comm',
      fetches: this.fetches,
      progress: {
        begin: () => {
          this.isLoading = true;
        },
        end: () => {
          this.isLoading = false;
        },
      },
      send: () =>
        NetworkService.get<WholeReply<Communication>>(
          'outagecomm',
          { data: { region: Config.COUNTRY } },
          { headers: { 'Content-Type': 'application/json' }, includeHttpResponse: true },
          outageUrl(this.appStateStore.locale),
          '',
        ),
      show: ({ status, data }) => {
        if (status === 204) return;
        this.isBadgeVisible =
          data.status === OutageStatus.Act && !!data.alertLocations?.includes('listingManagement');
        this.outageComm = { ...data.formattedMessage };
      },
      fail: (failure) => onError?.(refusalOf(failure).statusDescription),
    });
  }
}
