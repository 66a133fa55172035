import { Config } from '@core/env';
import { listingVandostateApi } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import { featureStore } from '@vd/domain/featureStore';
import { perform } from '@vd/domain/requests/perform';
import { makeAutoObservable, observableRef } from 'mobx';
import type { QualityCriterion } from './suggestions';

interface ServedCriterion {
  id: string;
  score: number;
  step: string;
  field?: string | null;
}

/** By what the service measures listings. */
export class QualityScores {
  data: QualityCriterion[] = [];

  constructor() {
    makeAutoObservable(this, { data: observableRef }, { autoBind: true });
  }

  async fetchQualityScores() {
    await perform({
      task: 'fetchQualityScores',
      send: async () => {
        const { unit } = await NetworkService.get<{ unit: ServedCriterion[] }>(
          '/reference/listing/quality-score-criteria',
          { data: { region: Config.COUNTRY } },
          {},
          listingVandostateApi(),
        );
        return unit.map(({ id, score, step, field = null }) => ({
          key: id,
          weight: score,
          step,
          field,
          property_type_group: [],
        }));
      },
      show: (criteria) => {
        this.data = criteria;
      },
    });
  }

  /** The criteria are the same for every agent. */
  clear() {}
}

export const qualityScoresOf = featureStore(() => new QualityScores());
