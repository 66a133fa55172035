import { Config } from '@core/env';
import { sitewareUrl, vdKb9BaseUrl } from '@vd/shell/endpoints';
import { getPreferences } from '@vd/shell/locale/preferences';
import { NetworkService } from '@vd/shell/network';
import type { Project } from '../store/records';
import { type AddressSuggestion, type FoundAddress, suggestionOf } from './AddressSuggestion';
import { offeringRetry } from './offeringRetry';

const marketplace = 'vodi';
const countries = { sg: 'singapore', th: 'thailand', my: 'malaysia' };

const autocomplete = <Reply>(data: object) =>
  offeringRetry(() =>
    NetworkService.get<Reply>('/autocomplete', { data }, {}, vdKb9BaseUrl(getPreferences().locale)),
  );

/** Flats and condominiums by name or address. Whatever fails finds nothing. */
export async function fetchAutocompleteSuggestions(query: string, page: number) {
  if (!query.trim()) return [];
  const data = { marketplace, query, page, propertyTypeGroup: 'HDB,CONDO' };
  try {
    return (await autocomplete<FoundAddress[]>(data)).map(suggestionOf);
  } catch {
    return [];
  }
}

export const fetchLocationDetails = ({
  displayText,
  objectId,
}: Pick<AddressSuggestion, 'displayText' | 'objectId'>) =>
  autocomplete<unknown>({ marketplace, query: displayText, objectId });

async function fetchProject(propertyId: number, language: string): Promise<Project> {
  const project = await NetworkService.get<Partial<Project>>(
    '/project',
    { data: { property_id: propertyId, country: countries[Config.COUNTRY], language } },
    { headers: { 'Content-Type': 'application/json' } },
    sitewareUrl(language),
  );
  const addresses = (project.addresses ?? []).map((address) => ({
    ...address,
    postal_code: address.postal_code?.trim(),
  }));
  return { ...project, addresses };
}

export const confirmProjectDetails = (projectId: number, locale: string) =>
  offeringRetry(() => fetchProject(projectId, locale));
