import type { AppState } from '@vd/domain/AppState';
import { GeoHierarchyReferenceData } from './GeoHierarchyReferenceData';
import { ListingReferenceData } from './ListingReferenceData';

/** The lists that can also be answered with "does not apply". */
export const NA_CODES = [
  'furnishing',
  'sellerResidency',
  'floorLevels',
  'airConditioningOptions',
  'leaseTerms',
  'facing',
  'sellerEthnic',
];

const unspecified = { en: 'Unspecified', th: 'ไม่ระบุ' };

/** What can be chosen for a listing, and the places where it can be. Reads what the phone keeps. */
export class ReferenceData {
  private readonly listingReferenceData = new ListingReferenceData();
  private readonly geoReferenceData = new GeoHierarchyReferenceData();

  constructor(readonly appStateStore: Pick<AppState, 'locale'>) {}

  getRegions() {
    return this.geoReferenceData.getRegions();
  }

  getDistricts(region?: string, withAreas?: boolean) {
    return this.geoReferenceData.getDistricts(region, withAreas);
  }

  getDistrict(code: string) {
    return this.geoReferenceData.getDistrict(code);
  }

  getAreas(districtCode: string) {
    return this.geoReferenceData.getAreas(districtCode);
  }

  getArea(areaCode: string) {
    return this.geoReferenceData.getArea(areaCode);
  }

  getReferenceDataLabel(path: string) {
    return this.listingReferenceData.getReferenceDataLabel(path);
  }

  getAllReferenceDataChildrenByQuery(query: string) {
    return this.listingReferenceData.getAllReferenceDataChildrenByQuery(query);
  }

  async getAllReferenceDataChildrenFor(path: string, addNA = false, depth?: number) {
    const items = await this.listingReferenceData.getAllReferenceDataChildrenFor(path, depth);
    if (addNA && NA_CODES.some((code) => path.includes(code))) {
      items.push({ code: 'NA', description: unspecified[this.appStateStore.locale] });
    }
    return items;
  }

  getListingReferenceData() {
    return this.listingReferenceData.getListingReferences();
  }

  async getEstates() {
    const { estates } = await this.getListingReferenceData();
    if (!estates) throw new Error('Could not getEstates');
    return estates;
  }
}
