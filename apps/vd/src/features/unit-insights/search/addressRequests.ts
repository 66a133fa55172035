import { Config } from '@core/env';
import { sitewareUrl, vdKb9BaseUrl } from '@vd/base/endpoints/urls';
import { host } from '@vd/base/host';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { NET_INFO } from '@vd/base/navigation/routes';
import { NetworkService } from '@vd/base/network/NetworkService';
import { isServiceOutage } from '@vd/base/utilities/serviceOutage';
import { type AddressSuggestion, type FoundAddress, suggestionOf } from '@vd/kit/AddressSuggestion';
import { tryingAgain } from '../queries/recovery';
import type { Project } from '../store/records';

const marketplace = 'vodi';
const countries = { sg: 'singapore', th: 'thailand', my: 'malaysia' };

const autocomplete = <Reply>(data: object) =>
  offeringRetry(() =>
    NetworkService.get<Reply>('/autocomplete', { data }, {}, vdKb9BaseUrl(host.preferences.locale)),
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

/** During an outage the agent is asked to try again. The second answer is waited for by nobody. */
async function offeringRetry<Reply>(send: () => Promise<Reply>): Promise<Reply> {
  try {
    return await send();
  } catch (failure) {
    if (!NetworkService.isCancel(failure) && isServiceOutage(failure)) {
      const onTryAgain = tryingAgain(() => offeringRetry(send));
      NavigationService.navigate(NET_INFO, { onTryAgain });
    }
    throw failure;
  }
}
