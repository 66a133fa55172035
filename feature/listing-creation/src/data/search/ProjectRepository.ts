import { type BuildProfileId, buildProfileId, marketplaceOf } from '@core/env';
import { HttpApi, HttpClient, type HttpOrigin, type SearchParams } from '@core/http';
import { CurrentLocaleRecord } from '@core/i18n';
import { injects } from '@core/injection';
import { clientHeaders } from '@core/services/listings-wrapper';
import { originOf } from '@core/services/originOf';
import { placeId } from '../places/placeId';

const ProjectApiOrigin = originOf('autocomplete');

class ProjectApi extends HttpApi {
  constructor(
    origin: HttpOrigin,
    client: HttpClient,
    profile: BuildProfileId,
    locale: CurrentLocaleRecord,
  ) {
    super(origin, client, undefined, { headers: clientHeaders(profile, locale) });
  }
}
injects(
  ProjectApi,
  [ProjectApiOrigin, HttpClient, buildProfileId, CurrentLocaleRecord],
  'Singleton',
);

/** A group of states whose places are left out. */
export const ExcludeStateGroup = {
  /** The Klang Valley. */
  Kv: 'kv',
} as const;
export type ExcludeStateGroup = (typeof ExcludeStateGroup)[keyof typeof ExcludeStateGroup];

/** A project, or a state, city or township. */
export interface FoundPlace {
  id: number | string;
  displayText: { en: string };
  displayDescription?: { en?: string };
  displayType?: string;
  /** The codes of the levels that a place lies in. */
  meta?: { location?: Partial<Record<'level300' | 'level500' | 'level600' | 'level700', string>> };
}

/** Finds projects and places by what the agent types. */
export class ProjectRepository {
  constructor(
    private readonly api: ProjectApi,
    private readonly buildProfile: BuildProfileId,
  ) {}

  getPropertyListData(
    query: string,
    propertyTypeGroupExclude: readonly string[],
    excludeStateGroup?: ExcludeStateGroup,
  ) {
    return this.search(query, 'PROPERTY', 20, {
      propertyTypeGroupExclude: propertyTypeGroupExclude.join(','),
      excludeStateGroup,
    });
  }

  async getLocationSuggestions(query: string, excludeStateGroup?: ExcludeStateGroup) {
    const found = await this.search(query, 'state,city,township', 3, { excludeStateGroup });
    return found.map((place) => {
      const levels = Object.entries(place.meta?.location ?? {});
      const location = Object.fromEntries(levels.map(([level, id]) => [level, placeId(id)]));
      return levels.length > 0 ? { ...place, meta: { location } } : place;
    });
  }

  private search(query: string, objectType: string, limit: number, filters: SearchParams) {
    const searchParams = {
      query,
      marketplace: marketplaceOf(this.buildProfile),
      objectType,
      projectSource: 'allProjects',
      limit,
      // Against an answer from a cache.
      t: Date.now(),
      ...filters,
    };
    return this.api.get('v2/search', { searchParams }).json<FoundPlace[]>();
  }
}
injects(ProjectRepository, [ProjectApi, buildProfileId]);
