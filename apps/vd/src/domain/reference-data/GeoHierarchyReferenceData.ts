import { keptDocument } from './keptDocument';
import type { ReferenceDataItem } from './ReferenceDataItem';
import { ASYNC_STORAGE_GEOHIERARCHY_REFERENCEDATA_KEY } from './storageKeys';

interface Place {
  k: string;
  v: string;
}

interface District extends Place {
  areas?: Place[];
}

/** By region code. */
type GeoHierarchy = Record<string, { region: string; districts: District[] }>;

const itemOf = ({ k, v }: Place): ReferenceDataItem => ({ code: k, description: v });

const kept = keptDocument<GeoHierarchy>(ASYNC_STORAGE_GEOHIERARCHY_REFERENCEDATA_KEY);

/** Reads the regions, districts and areas that the phone keeps. */
export class GeoHierarchyReferenceData {
  private async read() {
    const hierarchy = await kept();
    if (!hierarchy) throw new Error('There are no places yet.');
    return hierarchy;
  }

  async getRegions(): Promise<ReferenceDataItem[]> {
    const regions = Object.entries(await this.read());
    return regions.map(([code, { region }]) => ({ code, description: region }));
  }

  /** Those of every region when none is named, ordered by code. */
  async getDistricts(region?: string, withAreas = false): Promise<ReferenceDataItem[]> {
    const hierarchy = await this.read();
    const regions = region ? [hierarchy[region]] : Object.values(hierarchy);
    const districts = regions.flatMap((one) => {
      if (!one) throw new Error('There is no such region.');
      return one.districts;
    });
    return districts
      .map((district) => ({
        ...itemOf(district),
        ...(withAreas && { areas: district.areas?.map(itemOf) }),
      }))
      .sort((one, other) => Number(one.code > other.code) - Number(one.code < other.code));
  }

  private async allDistricts() {
    return Object.values(await this.read()).flatMap(({ districts }) => districts);
  }

  async getDistrict(code: string, withAreas = false): Promise<ReferenceDataItem> {
    const district = (await this.allDistricts()).find(({ k }) => k === code);
    if (!district) throw new Error(`Could not find any district with code : ${code}`);
    return withAreas
      ? { ...itemOf(district), areas: district.areas?.map(itemOf) }
      : itemOf(district);
  }

  async getAreas(districtCode: string): Promise<ReferenceDataItem[]> {
    const district = (await this.allDistricts()).find(({ k }) => k === districtCode);
    if (!district?.areas) {
      throw new Error(`Could not find any areas with district : ${districtCode}`);
    }
    return district.areas.map(itemOf);
  }

  async getArea(code: string): Promise<ReferenceDataItem> {
    const areas = (await this.allDistricts()).flatMap((district) => district.areas ?? []);
    const area = areas.find(({ k }) => k === code);
    if (!area) throw new Error(`Could not find any area with code : ${code}`);
    return itemOf(area);
  }
}
