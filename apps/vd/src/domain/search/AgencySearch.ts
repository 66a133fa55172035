import { BUILD_PROFILE, marketplaceOf } from '@core/env';
import { Newest } from '@core/lifecycle';
import { autocompleteVandeloUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import { makeAutoObservable, observableRef } from 'mobx';

interface AgencyReply {
  objectId: string;
  displayText?: { en?: string };
  meta?: { licenseId?: string };
}

export interface AgencySuggestion {
  licenceNo?: string;
  agencyName: string;
  agencyId: string;
  /** What it was found for. */
  searchText: string;
}

const marketplace = marketplaceOf(BUILD_PROFILE);

/** Suggests agencies for a text. */
export class AgencySearch {
  agencyAutoCompleteData: AgencySuggestion[] = [];
  autoCompleteSearchText = '';
  /** There is nothing for the present text. */
  isAgencyAutoCompleteNoResults = false;
  autoCompleteFetchInfo = new Progress();
  private readonly searches = new Newest();

  constructor() {
    makeAutoObservable(this, { agencyAutoCompleteData: observableRef }, { autoBind: true });
  }

  async fetchAgencyAutoComplete({ limit = 20 } = {}) {
    const searchText = this.autoCompleteSearchText;
    const query = `query=${encodeURIComponent(searchText)}&limit=${limit}`;
    this.isAgencyAutoCompleteNoResults = false;
    await perform({
      progress: this.autoCompleteFetchInfo,
      fetches: this.searches,
      send: () =>
        NetworkService.get<AgencyReply[] | undefined>(
          `/search?marketplace=${marketplace}&objectType=agency&${query}`,
          {},
          {},
          autocompleteVandeloUrl(),
          'v2',
        ),
      show: (reply) => {
        this.agencyAutoCompleteData = (reply || []).map(({ objectId, displayText, meta }) => ({
          licenceNo: meta?.licenseId,
          agencyName: displayText?.en ?? '',
          agencyId: objectId,
          searchText,
        }));
        this.isAgencyAutoCompleteNoResults =
          this.agencyAutoCompleteData.length === 0 && searchText === this.autoCompleteSearchText;
      },
      fail: () => {
        this.isAgencyAutoCompleteNoResults = searchText === this.autoCompleteSearchText;
      },
    });
  }

  /** Also a search that still runs shows nothing any more. */
  clearSearch() {
    this.searches.forget();
    this.autoCompleteFetchInfo = new Progress();
    this.agencyAutoCompleteData = [];
    this.autoCompleteSearchText = '';
  }

  clear() {
    this.clearSearch();
    this.isAgencyAutoCompleteNoResults = false;
  }
}
