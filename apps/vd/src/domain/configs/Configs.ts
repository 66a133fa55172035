import { Config } from '@core/env';
import type { Endpoints } from '@vd/base/endpoints/endpointMap';
import { endpointMap } from '@vd/base/endpoints/endpointMap';
import type { AppState } from '@vd/domain/AppState';
import { makeAutoObservable, observableRef } from 'mobx';

const endpointsOfBuild = endpointMap[Config.ENV] ?? {};

/** The endpoints of each language: those of the build, unless a developer chose others. */
export class Configs {
  configs = endpointsOfBuild;

  constructor(private readonly appStateStore: AppState) {
    makeAutoObservable(this, { configs: observableRef }, { autoBind: true });
  }

  getConfigs(locale: string = this.appStateStore.locale): Endpoints | undefined {
    const build = endpointsOfBuild[locale];
    const chosen = this.configs[locale];
    if (!build) return chosen;
    if (!chosen?.ENV_SELECT) return build;
    return {
      ...build,
      ...chosen,
      SANDBOX_ENV: chosen.SANDBOX_ENV ?? build.SANDBOX_ENV,
      HELP_ARTICLES: build.HELP_ARTICLES,
    };
  }

  setConfigs(configs?: Record<string, Endpoints>) {
    if (configs) this.configs = configs;
  }
}
