import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { AgentScope, Newest } from '@core/lifecycle';
import { DEFAULT_FEATURES, NOOP } from '@vd/base/constants/defaults';
import { featuresUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef, when } from 'mobx';

/** How long a press waits for the flags, in milliseconds. */
const patience = 3000;

/** The agent's feature flags. One that is missing is off. */
export class Features {
  data: Readonly<Record<string, unknown>> = DEFAULT_FEATURES;
  readonly status = new Progress({ loading: true });
  /** Whose flags were asked for, with an answer or in vain; 0 from a logout on. */
  askedFor = 0;
  private readonly fetches = new Newest();
  private readonly presses = new Newest();
  /** A press has waited in vain, as when the service refuses everybody: no other has to. */
  private isGivenUp = false;

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
  ) {
    makeAutoObservable(this, { data: observableRef }, { autoBind: true });
  }

  /** Whether these are the agent's own, and not those of the market, with which each launch begins. */
  get isKnown() {
    return this.data !== DEFAULT_FEATURES;
  }

  /**
   * Opens at once what depends on the flags. As long as they are not known, a press waits for them for a
   * moment, and then takes those that there are.
   */
  async whenKnown(open: () => void) {
    if (!this.isKnown && !this.isGivenUp && this.authStore.agentId) {
      const isNewest = this.presses.begin();
      const isSameAgent = AgentScope.watch();
      this.appStateStore.isLoading = true;
      if (this.status.error) this.fetchFeatures();
      await when(() => this.isKnown, { timeout: patience }).catch(NOOP);
      if (!isNewest() || !isSameAgent()) return;
      this.appStateStore.isLoading = false;
      this.isGivenUp = !this.isKnown && this.askedFor > 0;
    }
    open();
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
        this.data = Object(features); // null for an agent without any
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
    this.isGivenUp = false;
  }
}
