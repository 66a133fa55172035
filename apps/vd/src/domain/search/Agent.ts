import { Config } from '@core/env';
import { Newest } from '@core/lifecycle';
import { AppPrefix } from '@vd/base/constants/markets';
import { searchFreetextUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { featureStore } from '@vd/domain/featureStore';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';

export interface AgentMatch {
  agentId: number;
  agentName?: string;
  agencyName?: string;
  licenseNo?: string;
}

/** Finds agents by their name or that of their agency. */
export class Agent {
  agentData: AgentMatch[] = [];
  /** Nobody has the present text in their name. */
  isNoAgents = false;
  searchText = '';
  fetchInfo = new Progress();
  private readonly searches = new Newest();

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
  ) {
    makeAutoObservable(this, { agentData: observableRef }, { autoBind: true });
  }

  async getAgents({ pageNumber, limit = 20 }: { pageNumber: number; limit?: number }) {
    const { locale } = this.appStateStore;
    const { searchText } = this;
    await perform({
      task: 'fetching agent',
      progress: this.fetchInfo,
      fetches: this.searches,
      send: () =>
        NetworkService.get<{ docs?: AgentMatch[] } | undefined>(
          '/search/agent/public',
          {
            data: {
              page: pageNumber,
              limit,
              region: Config.COUNTRY,
              name: searchText,
              agency_name: searchText,
              locale,
              appPrefix: AppPrefix[Config.COUNTRY],
            },
          },
          {},
          searchFreetextUrl(locale),
          'v1',
        ),
      show: (reply) => {
        this.agentData = reply?.docs ?? [];
        this.isNoAgents = this.agentData.length === 0 && searchText === this.searchText;
      },
    });
  }

  /** Also a search that still runs shows nothing any more. */
  clearSearch() {
    this.searches.forget();
    this.fetchInfo = new Progress();
    this.agentData = [];
    this.searchText = '';
  }

  clear() {
    this.clearSearch();
    this.isNoAgents = false;
  }
}

export const agentOf = featureStore(({ auth, appState }) => new Agent(auth, appState));
