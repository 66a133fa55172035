import { Config } from '@core/env';
import type { Country } from '@vd/base/constants/markets';
import type { AppState } from '@vd/domain/AppState';
import type { Features } from '@vd/domain/features/Features';
import type { Option } from '@vd/kit/selection-list/options';
import { makeObservable, observableRef } from 'mobx';
import type { Clause } from './checkVisibilityCondition';
import { FILTER_REFERENCE_SOURCE } from './filters/FILTER_REFERENCE';
import type { FilterDescriptor } from './filters/FilterDescriptor';
import { filterFields } from './filters/filterFields';
import { type ValueSetRequest, valueSets } from './filters/valueSets';
import {
  type ListingType,
  ListingTypeConst,
  type PropertyGroupType,
  PropertyGroupTypeConst,
} from './listingAttributes';
import { findChildren, type OptionNode, type TypeOption } from './optionLists';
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
  getValueSet(request: ValueSetRequest): TypeOption[] {
    const lists = FILTER_REFERENCE_SOURCE[Config.COUNTRY][this.appState.locale];
    const options = valueSets[request.id]?.(lists, request, this.fetchReferenceData) ?? [];
    return options.map(({ code, description, types }) => ({
      code,
      description,
      ...(types && { types }),
    }));
  }

  /** The code is the name of a list and the codes that lead into it, with dots between them. */
  private readonly fetchReferenceData = (code: string, fallback: readonly Option[] = []) => {
    const [name = '', ...path] = code.split('.');
    const options = findChildren(path, this.listingReferenceData[name]);
    return options?.length ? options : fallback;
  };
}

interface FilterConfig {
  FILTER: Record<PropertyGroupType, Record<ListingType, { values: FilterDescriptor[] }>>;
  CONDITION: { id: string; condition: Clause[] }[];
}

const { Residential, Commercial } = PropertyGroupTypeConst;
const { Rent, Sale } = ListingTypeConst;

function formsOf(fields: typeof filterFields, country?: 'sg' | 'my'): FilterConfig['FILTER'] {
  const form = (group: PropertyGroupType, listingType: ListingType) => ({
    values: fields
      .filter(({ scope = {} }) => {
        const here = { country, group, listingType };
        return Object.entries({ ...here, ...scope }).every(
          ([name, value]) => value === Reflect.get(here, name),
        );
      })
      .map(({ scope, ...field }) => field),
  });
  const forms = (group: PropertyGroupType) => ({
    [Rent]: form(group, Rent),
    [Sale]: form(group, Sale),
  });
  return { [Residential]: forms(Residential), [Commercial]: forms(Commercial) };
}

const ofGroup = (code: string, isVisible: boolean): Clause => ({
  leftOperand: 'propertyTypeGroup',
  operation: 'equals',
  rightOperand: code,
  isVisible,
});

// L is landed houses, D and G are land without a building.
const CONDITION: FilterConfig['CONDITION'] = [
  {
    id: 'around-a-point',
    condition: [{ leftOperand: 'centerLatitude', operation: 'not_null', isVisible: true }],
  },
  {
    id: 'with-rooms',
    condition: [
      ofGroup('D', false),
      // Whoever rents a room asks for no number of rooms.
      { leftOperand: 'rentalType', operation: 'equals', rightOperand: '1', isVisible: false },
    ],
  },
  { id: 'with-a-building', condition: [ofGroup('D', false), ofGroup('G', false)] },
  { id: 'with-land', condition: [ofGroup('L', true), ofGroup('D', true), ofGroup('G', true)] },
  {
    id: 'with-floors',
    condition: [ofGroup('L', false), ofGroup('D', false), ofGroup('G', false)],
  },
];

/** The criteria forms of each market. Thailand has none. */
const FILTER_CONFIG: Record<Country, FilterConfig> = {
  sg: { FILTER: formsOf(filterFields, 'sg'), CONDITION },
  my: { FILTER: formsOf(filterFields, 'my'), CONDITION },
  th: { FILTER: formsOf([]), CONDITION: [] },
};
