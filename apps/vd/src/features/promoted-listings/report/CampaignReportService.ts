import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { Newest } from '@core/lifecycle';
import { monetizationUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';
import type { CampaignReport } from './CampaignReport';
import { readCampaignReport, type SentReport } from './readCampaignReport';

/** What the campaigns of a listing have brought. */
export class CampaignReportService {
  fetchStatus = new Progress();
  /** All campaigns of the listing, the newest first. Nothing before they have come. */
  pastCampaignList?: CampaignReport[] = undefined;

  private listingId = 0;
  private readonly fetches = new Newest();

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
  ) {
    makeAutoObservable(this, { pastCampaignList: observableRef }, { autoBind: true });
  }

  async fetchCampaigns(listingId: number) {
    if (listingId !== this.listingId) this.pastCampaignList = undefined;
    this.listingId = listingId;
    await perform({
      task: 'fetching campaign reports',
      progress: this.fetchStatus,
      fetches: this.fetches,
      send: () =>
        NetworkService.get<SentReport[]>(
          pathOf`/promote/${this.authStore.agentId}/campaignReports`,
          { data: { region: Config.COUNTRY, listingId } },
          {},
          monetizationUrl(this.appStateStore.locale),
        ),
      show: (campaigns) => {
        this.pastCampaignList = campaigns.map(readCampaignReport);
      },
    });
  }

  clear() {
    this.fetches.forget();
    this.fetchStatus = new Progress();
    this.pastCampaignList = undefined;
    this.listingId = 0;
  }
}
