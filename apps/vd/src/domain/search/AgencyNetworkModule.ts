import { Config } from '@core/env';
import { bffUrl, vdKb9BaseUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import { removeDuplicatesByKey } from '@vd/base/utilities/removeDuplicatesByKey';
import type { AppState } from '@vd/domain/AppState';
import { perform } from '@vd/domain/requests/perform';
import { getHeader } from '@vd/domain/session/clientHeaders';

export interface Agency {
  id: number;
  name: string;
  ceaLicenseNo?: string;
}

/** The agencies of the market, loaded once. */
export class AgencyNetworkModule {
  /** Each name once. */
  agencies: Agency[] = [];

  constructor(private readonly appStateStore: AppState) {}

  async getchAgencyList(onSuccess: () => void, onFailure: () => void) {
    if (this.agencies.length > 0) {
      onSuccess();
      return;
    }
    const { locale } = this.appStateStore;
    const isDone = await perform({
      task: 'fetching agency list',
      send: () =>
        NetworkService.get<Partial<Agency>[]>(
          '/agent/searchAgency',
          { data: { region: Config.COUNTRY, locale } },
          { headers: getHeader(locale) },
          bffUrl(locale),
          'v1',
        ),
      show: (reply) => {
        const complete = reply.filter((agency): agency is Agency => !!agency.id && !!agency.name);
        this.agencies = removeDuplicatesByKey(complete, 'name');
      },
    });
    (isDone ? onSuccess : onFailure)();
  }

  async createAgency(
    agency: { name: string; ceaLicenseNo: string },
    onSuccess: (agency: Agency) => void,
    onFailure: () => void,
  ) {
    const { locale } = this.appStateStore;
    await perform({
      task: 'creating agency',
      send: () =>
        NetworkService.post<Partial<Agency>>(
          `/agency?region=${Config.COUNTRY}`,
          { data: agency },
          { headers: getHeader(locale) },
          vdKb9BaseUrl(locale),
          'v1',
        ),
      show: (created) => {
        if (created.id) onSuccess({ ...agency, ...created, id: created.id });
        else onFailure();
      },
      fail: onFailure,
    });
  }

  clear() {
    this.agencies = [];
  }
}
