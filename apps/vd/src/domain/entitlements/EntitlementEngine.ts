import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { Newest } from '@core/lifecycle';
import type { ValueOf } from '@vd/base/constants/ValueOf';
import { entitlementEngineUrl, selfServeUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import type { Features } from '@vd/domain/features/Features';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';
import {
  EntitlementProductKey,
  initialEntitlementData,
  type ProductEntitlements,
} from './entitlementKeys';

export interface AccountManagerInfo {
  name?: string;
  mobile?: string;
  email?: string;
}

interface Rules {
  data?: {
    entitlements?: { products?: Record<string, { features?: ProductEntitlements } | undefined> };
  };
}

const notFetched = { isLoading: true, error: null as unknown, fetched: false };

/** What the agent's package allows, and who can change the package. */
export class EntitlementEngine {
  entitlements = initialEntitlementData;
  /** Of the last fetch that began or ended, whatever it was for. */
  fetchInfo = notFetched;
  accountManagerInfo?: AccountManagerInfo = undefined;
  private readonly managerFetches = new Newest();
  private readonly ruleFetches = new Map(
    Object.values(EntitlementProductKey).map((product) => [product, new Newest()]),
  );

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
    private readonly featuresStore: Features,
  ) {
    makeAutoObservable(
      this,
      { entitlements: observableRef, fetchInfo: observableRef, accountManagerInfo: observableRef },
      { autoBind: true },
    );
  }

  /** Unless this is on, every agent may use everything. */
  get isDeskoraAppEntitlementEnabled() {
    return !!this.featuresStore.data['deskora-app-entitlement'];
  }

  startLoading() {
    this.fetchInfo = { ...this.fetchInfo, isLoading: true };
  }

  endLoading(error: unknown = null) {
    this.fetchInfo = { isLoading: false, error, fetched: true };
  }

  async fetchEntitlementRules(productKey: ValueOf<typeof EntitlementProductKey>) {
    const { agentId } = this.authStore;
    const isDone = await perform({
      task: 'fetching entitlement rules',
      progress: this.progress,
      fetches: this.ruleFetches.get(productKey),
      send: async () => {
        const { data } = await NetworkService.get<Rules>(
          `/readonly/agent/entitlements?${new URLSearchParams({ productKey, agentId: `${agentId}` })}`,
          {},
          {},
          entitlementEngineUrl(this.appStateStore.locale),
          'v1',
        );
        const features = data?.entitlements?.products?.[productKey]?.features;
        if (!features) throw new Error(`The reply says nothing of ${productKey}.`);
        return features;
      },
      show: (features) => {
        this.entitlements = { ...this.entitlements, [productKey]: features };
      },
    });
    return isDone ? this.entitlements[productKey] : undefined;
  }

  async fetchAccountManagerInfo() {
    const query = new URLSearchParams({
      country: Config.COUNTRY,
      businessEntity: 'vd',
      renewal: 'false',
    });
    await perform({
      task: 'fetching account manager info',
      progress: this.progress,
      fetches: this.managerFetches,
      send: () =>
        NetworkService.get<{ owner?: AccountManagerInfo }>(
          `${pathOf`/account-manager/${this.authStore.data?.user.umstid ?? ''}`}?${query}`,
          {},
          {},
          selfServeUrl(this.appStateStore.locale),
          'v1',
        ),
      show: ({ owner }) => {
        this.accountManagerInfo = owner;
      },
    });
  }

  clear() {
    for (const fetches of [this.managerFetches, ...this.ruleFetches.values()]) fetches.forget();
    this.fetchInfo = notFetched;
    this.accountManagerInfo = undefined;
    this.entitlements = initialEntitlementData;
  }

  private get progress() {
    return { begin: this.startLoading, end: this.endLoading };
  }
}
