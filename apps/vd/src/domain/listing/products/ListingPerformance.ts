import { forgetWithAgent } from '@vd/domain/requests/forgetWithAgent';
import { makeAutoObservable, observableRef } from 'mobx';

/** Holds the performance of a listing for whoever shows it next. */
export class ListingPerformance {
  data: unknown = undefined;

  constructor() {
    makeAutoObservable(this, { data: observableRef }, { autoBind: true });
    forgetWithAgent(this, 'data');
  }

  fetchPerformance(data?: unknown) {
    if (data) this.data = data;
  }
}
