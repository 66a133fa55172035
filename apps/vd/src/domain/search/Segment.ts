import { forgetWithAgent } from '@vd/domain/requests/forgetWithAgent';
import { makeAutoObservable } from 'mobx';

/** Marks keys, each once. */
export class Segment {
  segmentRankData: Readonly<Record<string, true>> = {};

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
    forgetWithAgent(this, 'segmentRankData');
  }

  addSegmentRank(key: string) {
    this.segmentRankData = { ...this.segmentRankData, [key]: true };
  }
}
