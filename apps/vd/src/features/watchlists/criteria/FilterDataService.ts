import { Config } from '@core/env';
import type { Option } from '@vd/kit/selection-list';
import type { AppState } from '@vd/state/AppState';
import type { Features } from '@vd/state/features/Features';
import { makeObservable, observableRef } from 'mobx';
import type { ListingType, PropertyGroupType } from '../model/listingAttributes';
import { FILTER_CONFIG } from './filters/FILTER_CONFIG';
import { FILTER_REFERENCE_SOURCE } from './filters/FILTER_REFERENCE';
import { type ValueSetRequest, valueSets } from './filters/valueSets';
import { findChildren, type OptionNode } from './optionLists';
import type { ReferenceDataSource } from './ReferenceDataSource';

/** Which fields the criteria form of this market has, and what can be chosen in them. */
export class FilterDataService {
  private readonly filterConfig = FILTER_CONFIG[Config.COUNTRY];
  private listingReferenceData: Readonly<Record<string, readonly OptionNode[]>> = {};

  constructor(
    private readonly appState: AppState,
    private readonly features: Features,
    private readonly referenceData: ReferenceDataSource,
  ) {
    makeObservable<this, 'listingReferenceData'>(this, { listingReferenceData: observableRef });
    this.loadReferenceData();
  }

  /** Without the lists of the service, the form offers those that come with the app. */
  async loadReferenceData() {
    this.listingReferenceData = await this.referenceData
      .getListingReferenceData()
      .catch(() => ({}));
  }

  getFilterComponent(group: PropertyGroupType, listingType: ListingType) {
    return this.filterConfig.FILTER[group][listingType].values.filter(
      ({ featureToggle }) => !featureToggle || !!this.features.data[featureToggle],
    );
  }

  getConditionFor(id: string) {
    return this.filterConfig.CONDITION.find((rule) => rule.id === id)?.condition;
  }

  /** The choices of a criterion, each time as a list of their own. */
  getValueSet(request: ValueSetRequest): Option[] {
    const lists = FILTER_REFERENCE_SOURCE[Config.COUNTRY][this.appState.locale];
    const options = valueSets[request.id]?.(lists, request, this.fetchReferenceData) ?? [];
    return options.map(({ code, description }) => ({ code, description }));
  }

  /** The code is the name of a list and the codes that lead into it, with dots between them. */
  private readonly fetchReferenceData = (code: string, fallback: readonly Option[] = []) => {
    const [name = '', ...path] = code.split('.');
    const options = findChildren(path, this.listingReferenceData[name]);
    return options?.length ? options : fallback;
  };
}
