import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import { DeskoraResource } from '../listings-wrapper/DeskoraResource';
import { LocationApi } from './LocationApi';

export const LocationLevel = {
  State: '300',
  District: '500',
  City: '600',
  Township: '700',
} as const;
export type LocationLevel = (typeof LocationLevel)[keyof typeof LocationLevel];

/** Some agents list in one part of Malaysia only: in the region around the capital, or outside it. */
export const LocationGroupFilter = {
  KlangValley: 'klangvalley',
  NonKlangValley: 'nonklangvalley',
} as const;
export type LocationGroupFilter = (typeof LocationGroupFilter)[keyof typeof LocationGroupFilter];

export interface LocationPage {
  results: { id: string; name: string }[];
  pageInfo: { limit: number; totalCount: number; nextPageCursor?: string | null };
}

interface WrittenPlace {
  id: number | string;
  name: string;
}

export class LocationRepository {
  constructor(
    private readonly api: LocationApi,
    private readonly listingsWrapper: DeskoraResource,
  ) {}

  /** The places of a level: all of them, or those of one larger place. */
  async getLocationData(
    level: LocationLevel,
    parentId?: string,
    group?: LocationGroupFilter,
  ): Promise<LocationPage> {
    const parentLevelCodes = level === LocationLevel.District ? 'all' : undefined;
    const searchParams = { limit: '500', parentId, parentLevelCodes, group };
    const page = await this.api
      .get(pathOf`v1/public/geo/locations/level/${level}`, { searchParams })
      .json<Omit<LocationPage, 'results'> & { results?: WrittenPlace[] }>();
    const results = (page.results ?? []).map((one) => ({ ...one, id: String(one.id) }));
    return { ...page, results };
  }

  /** Asks the operator to add a building that is missing. */
  submitBuildingRequest(request: object) {
    return this.listingsWrapper.postBuildingRequest(request);
  }
}
injects(LocationRepository, [LocationApi, DeskoraResource]);
