import { Config } from '@core/env';
import { Newest } from '@core/lifecycle';
import { vdKb9BaseUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import { getSearchOptionsRelativeData } from '@vd/base/utilities/locations/getSearchOptionsRelativeData';
import type { AppState } from '@vd/domain/AppState';
import { featureStore } from '@vd/domain/featureStore';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import { getHeader } from '@vd/domain/session/clientHeaders';
import { makeAutoObservable, observableRef } from 'mobx';

/** A place or a listing, as the service describes it. */
export type Suggestion = Record<string, unknown>;

interface Search {
  text: string;
  /** "residential" or "commercial". */
  requestType?: string;
}

/** Suggests places and listings for a text. */
export class SearchOptions {
  suggestions: Suggestion[] = [];
  /** There is nothing for the present text. */
  isNoSuggestions = false;
  searchText = '';
  fetchInfo = new Progress();
  private readonly searches = new Newest();

  constructor(private readonly appStateStore: AppState) {
    makeAutoObservable(this, { suggestions: observableRef }, { autoBind: true });
  }

  async getSearchSuggestions({ text, requestType }: Search) {
    const { locale } = this.appStateStore;
    await perform({
      task: 'fetching suggestions',
      progress: this.fetchInfo,
      fetches: this.searches,
      send: () =>
        NetworkService.get<Suggestion[]>(
          '/autocomplete',
          {
            data: {
              region: Config.COUNTRY,
              locale: locale.slice(0, 2),
              limit: 20,
              query: text,
              ...getSearchOptionsRelativeData(requestType),
            },
          },
          { headers: { ...getHeader(locale), 'Content-Type': 'application/json' } },
          vdKb9BaseUrl(locale),
          'v1',
        ),
      show: (suggestions) => {
        this.suggestions = suggestions;
        this.isNoSuggestions = suggestions.length === 0 && text === this.searchText;
      },
    });
  }

  /** Also a search that still runs shows nothing any more. */
  clearSearch() {
    this.searches.forget();
    this.fetchInfo = new Progress();
    this.suggestions = [];
    this.searchText = '';
  }

  clear() {
    this.clearSearch();
    this.isNoSuggestions = false;
  }
}

export const searchOptionsOf = featureStore(({ appState }) => new SearchOptions(appState));
