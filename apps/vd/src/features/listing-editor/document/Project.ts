import { Config } from '@core/env';
import { sitewareUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { ProjectFloorPlans } from '../media/library/LibraryFloorPlanEntry';

export interface ProjectAddress {
  external_id?: number | string | null;
  postal_code?: string;
  street_no?: string;
  /** May hold a text for each language. */
  street_name?: string;
  estate_code?: string;
  latitude?: number;
  longitude?: number;
}

/** A building or estate, as the project service describes it. */
export interface Project {
  property_id?: number;
  name?: string;
  tenure?: { code?: string };
  developer?: { name?: string };
  addresses?: ProjectAddress[];
  unit_types?: {
    property_type?: {
      property_sub_group?: { code?: string; name?: string };
      property_type?: { code?: string };
    };
  }[];
}

const underway = new Map<string, Promise<Project & ProjectFloorPlans>>();

/** Its addresses and its floor plans are wanted at the same time, and come with one answer. */
export function fetchProject(propertyId: number | string, language: string) {
  const data = { property_id: propertyId, country: Config.SCOPE, language };
  const key = JSON.stringify(data);
  const answer =
    underway.get(key) ??
    NetworkService.get<Project & ProjectFloorPlans>(
      '/project',
      { data },
      {},
      sitewareUrl(language),
    ).finally(() => underway.delete(key));
  underway.set(key, answer);
  return answer;
}
