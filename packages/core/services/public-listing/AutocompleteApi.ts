/*
 * Sends a search to the public-listing service through Kb9Api and returns the suggestions that it
 * finds, with the query passed on as the caller built it.
 */
import type { SearchParams } from '@core/http';
import { injects } from '@core/injection';
import { Kb9Api } from './Kb9Api';

export interface AutocompleteItem {
  objectId: number | string;
  objectType: string;
  displayType?: string;
  displayText?: string;
  name?: string;
  displayDescription?: string;
  address?: string;
  properties?: { district?: string };
  propertyTypeGroup?: string;
  propertyType?: string;
  totalWeight?: number;
}

/** Finds places and properties by what an agent types. */
export class AutocompleteApi {
  constructor(private readonly api: Kb9Api) {}

  /**
   * The answer is either a bare array or an object with the array under data, which may be
   * missing; the caller has to tell them apart.
   */
  search(searchParams: SearchParams) {
    return this.api
      .get('v1/autocomplete', { searchParams })
      .json<AutocompleteItem[] | { data?: AutocompleteItem[] }>();
  }
}
injects(AutocompleteApi, [Kb9Api], 'Singleton');
