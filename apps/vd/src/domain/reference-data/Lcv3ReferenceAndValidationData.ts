import { Config } from '@core/env';
import { deviceStorage } from '@platform/storage';
import { listingVandostateApi, vdKb9BaseUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import { persistFields } from '@vd/base/utilities/persistFields';
import type { AppState } from '@vd/domain/AppState';
import { featureStore } from '@vd/domain/featureStore';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';

const STORAGE_KEY = 'referenceAndValidationDataV3';

interface Data {
  /** What can be chosen for a listing. */
  referenceData: object;
  /** What an agent has to say of it. */
  validationsData: object;
  /** Singapore's regions with their districts, in every market. */
  geoHierarchyData: object;
}

const nothing = (): Data => ({ referenceData: {}, validationsData: {}, geoHierarchyData: {} });
const names = Object.keys(nothing()) as (keyof Data)[];
const isComplete = (data: Partial<Data>): data is Data => names.every((name) => data[name]);

/** What the newer way to create listings is built from. The phone keeps it for when a service fails. */
export class Lcv3ReferenceAndValidationData implements Data {
  referenceData: object = {};
  validationsData: object = {};
  geoHierarchyData: object = {};
  status: { loading: boolean; loaded: boolean; error?: unknown } = { loading: true, loaded: false };
  fetching = false;

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
  ) {
    const refs = Object.fromEntries(names.map((name) => [name, observableRef]));
    makeAutoObservable(
      this,
      { authStore: false, appStateStore: false, ...refs },
      { autoBind: true },
    );
  }

  get hasReferenceAndValidationData() {
    return this.status.loaded && names.every((name) => Object.keys(this[name]).length > 0);
  }

  get isLoading() {
    return this.fetching;
  }

  onLoading() {
    this.status = { loading: true, loaded: false };
  }

  offLoading(error?: unknown) {
    this.status = { loading: false, loaded: true, error };
  }

  async fetchData() {
    if (this.hasReferenceAndValidationData) return;
    this.fetching = true;
    this.onLoading();
    // Before the store itself is written again
    const kept = await deviceStorage.getItem(STORAGE_KEY);
    await perform({
      task: 'fetching reference and validation data for lcv3',
      send: () => this.ask(),
      show: (data) => {
        Object.assign(this, data);
        this.offLoading();
      },
      fail: (error) => {
        const last = readKept(kept);
        if (last) Object.assign(this, last);
        this.status = last
          ? { loading: false, loaded: true }
          : { loading: false, loaded: false, error };
      },
    });
    this.fetching = false;
  }

  private async ask(): Promise<Data> {
    const { locale } = this.appStateStore;
    const region = Config.COUNTRY;
    const state = listingVandostateApi(locale);
    const get = (path: string, data: object, origin?: string, version?: string) =>
      NetworkService.get<object>(
        path,
        { data },
        { headers: { 'Content-Type': 'application/json' } },
        origin,
        version,
      );
    const [referenceData, validationsData, geoHierarchyData] = await Promise.all([
      get('/reference/listing', { region, locale }, state, 'v3'),
      get('/listings/rules', { region, role: 'agent' }, state, 'v3'),
      get('/reference/geo/hierarchy', { region: 'sg', language: locale }, vdKb9BaseUrl(locale)),
    ]);
    return { referenceData, validationsData, geoHierarchyData };
  }

  clear() {
    Object.assign(this, nothing());
  }
}

function readKept(text: string | null): Data | undefined {
  try {
    const data: Partial<Data> = Object(JSON.parse(text ?? '{}'));
    return isComplete(data) && names.some((name) => Object.keys(data[name]).length > 0)
      ? data
      : undefined;
  } catch {
    return undefined;
  }
}

export const lcv3ReferenceAndValidationDataOf = featureStore(({ auth, appState }) => {
  const data = new Lcv3ReferenceAndValidationData(auth, appState);
  void persistFields(data, STORAGE_KEY, names);
  return data;
});
