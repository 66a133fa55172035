import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { Newest } from '@core/lifecycle';
import { DEFAULT_FEATURES } from '@vd/base/constants/defaults';
import { featuresUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';

/** The agent's feature flags. One that is missing is off. */
export class Features {
  data: Readonly<Record<string, unknown>> = DEFAULT_FEATURES;
  readonly status = new Progress({ loading: true });
  /** Whose flags were asked for, with an answer or in vain; 0 from a logout on. */
  askedFor = 0;
  private readonly fetches = new Newest();

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
  ) {
    makeAutoObservable(this, { data: observableRef }, { autoBind: true });
  }

  /** Also while they are asked for once more. */
  get isKnown() {
    return this.askedFor > 0;
  }

  /** Waits for the first try alone. */
  async fetchFeatures(maxTries = 1, attempt = 1) {
    const { locale } = this.appStateStore;
    const { agentId } = this.authStore;
    const region = Config.COUNTRY.toUpperCase();
    await perform({
      task: 'fetching features',
      progress: this.status,
      fetches: this.fetches,
      send: () =>
        NetworkService.get<Features['data']>(
          pathOf`/agent/${agentId}/features`,
          { data: { locale, region } },
          {},
          featuresUrl(locale),
        ),
      show: (features) => {
        this.data = features;
        this.askedFor = agentId;
      },
      fail: () => {
        this.askedFor = agentId;
        if (Object.keys(this.data).length === 0) this.data = DEFAULT_FEATURES;
        if (attempt < maxTries) this.fetchFeatures(maxTries, attempt + 1);
      },
    });
  }

  clear() {
    this.data = DEFAULT_FEATURES;
    this.askedFor = 0;
  }
}
