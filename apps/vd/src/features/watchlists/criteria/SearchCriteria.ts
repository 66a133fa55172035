import type { SearchParams } from '@vd/domain/watchlists/SearchParams';
import { makeAutoObservable, observableRef, observableShallow } from 'mobx';
import { FILTER_DEFAULT_SELECTION_CODE } from '../listingSearch';
import type { CriteriaValues } from './CriteriaValues';
import {
  mapArrayCode,
  mapAvailability,
  mapBeds,
  mapListingFeatures,
  mapPropertyTypeCode,
  toNumber,
} from './codes';
import { liveParamsV1, liveParamsV2 } from './listingParams';
import { isPoi, locationParams } from './locationParams';
import type { SearchLocation } from './SearchLocation';
import { removeDefaultSelectionFromSuggestionItem } from './selectAllLabels';

export interface AgentItem {
  agentId: number | string;
  agentName?: string;
}

export interface AgencyItem {
  agencyName: string;
  licenceNo?: string;
}

const unlessDefault = (code?: string | number) =>
  code === FILTER_DEFAULT_SELECTION_CODE ? undefined : toNumber(code);

const whenSet = (flag?: boolean) => flag || undefined;

/** Which listings a watchlist is about, while the agent describes them. */
export class SearchCriteria {
  /** What the form shows. The items below stand behind three of its texts. */
  values: CriteriaValues = {};
  autoSuggestionItem?: SearchLocation = undefined;
  agentItem?: AgentItem = undefined;
  agencyItem?: AgencyItem = undefined;

  constructor() {
    makeAutoObservable(
      this,
      {
        values: observableShallow,
        autoSuggestionItem: observableRef,
        agentItem: observableRef,
        agencyItem: observableRef,
      },
      { autoBind: true },
    );
  }

  setAutoSuggestionItem(item?: SearchLocation) {
    this.autoSuggestionItem = item;
    this.values.location = removeDefaultSelectionFromSuggestionItem(item?.displayText);
  }

  setAgentItem(item?: AgentItem) {
    this.agentItem = item;
    this.values.agentIds = item?.agentName;
  }

  setAgencyItem(item?: AgencyItem) {
    this.agencyItem = item;
    this.values.agencyLicenseNumber = item?.agencyName;
  }

  /** Begins anew with these values. */
  clear(values: CriteriaValues = {}) {
    this.values = values;
    this.autoSuggestionItem = undefined;
    this.agentItem = undefined;
    this.agencyItem = undefined;
  }

  /** As the watchlist service keeps them. */
  toSearchCriteriaParam(): SearchParams {
    const { values, autoSuggestionItem, agentItem, agencyItem } = this;
    const keyword = values.keyword?.trim() ? values.keyword : undefined;
    const unitTypes = values.propertyUnitType;
    const params: SearchParams = {
      market: values.market,
      listingType: values.listingType,
      keyword,
      ...locationParams(autoSuggestionItem, { distance: values.distance, keyword }),
      propertyTypeGroup: mapPropertyTypeCode(values.propertyTypeGroup),
      propertyTypeCode: mapArrayCode(values.propertyTypeCode, true),
      minPrice: toNumber(values.minPrice),
      maxPrice: toNumber(values.maxPrice),
      agentIds: agentItem && String(agentItem.agentId),
      isPoiSearch: String(isPoi(autoSuggestionItem)),
      rentalType: mapArrayCode(values.rentalType),
      bedrooms: mapBeds(values.bedrooms, values.rentalType),
      bathrooms: mapArrayCode(values.bathrooms),
      minSize: toNumber(values.minSize),
      maxSize: toNumber(values.maxSize),
      minLandSize: toNumber(values.minLandSize),
      maxLandSize: toNumber(values.maxLandSize),
      minPricePerArea: toNumber(values.minPricePerArea),
      maxPricePerArea: toNumber(values.maxPricePerArea),
      floorLevel: mapArrayCode(values.floorLevel),
      availability: mapArrayCode(values.availability),
      ...mapAvailability(values.availability),
      unitFeatures: mapArrayCode(values.unitFeatures),
      projectFeatures: mapArrayCode(values.projectFeatures),
      furnishing: mapArrayCode(values.furnishing),
      tenureCode: mapArrayCode(values.tenureCode),
      leaseTerm: mapArrayCode(values.leaseTerm),
      minTopYear: toNumber(values.minTopYear),
      maxTopYear: toNumber(values.maxTopYear),
      newProject: whenSet(values.newProject),
      distanceToMRT: unlessDefault(values.distanceToMRT),
      lastPosted: unlessDefault(values.lastPosted),
      isVerified: whenSet(values.isVerified),
      isDiversityFriendly: whenSet(values.isDiversityFriendly),
      isListerVerified: whenSet(values.isListerVerified),
      propertyUnitType: mapArrayCode(typeof unitTypes === 'string' ? [unitTypes] : unitTypes),
      agencyLicenseNumber: agencyItem?.licenceNo,
      ...mapListingFeatures(values.listing_features),
    };
    return Object.fromEntries(Object.entries(params).filter(([, value]) => value !== undefined));
  }

  /** As the web page of search results names them. */
  toSearchCriteriaParamListing() {
    return liveParamsV1(this.toSearchCriteriaParam(), this.autoSuggestionItem);
  }

  /** As the listing search service names them. */
  toSearchCriteriaParamListingV2() {
    return liveParamsV2(this.toSearchCriteriaParam(), this.autoSuggestionItem);
  }
}
