import { injects } from '@core/injection';
import { success } from '@core/result';
import { AutocompleteApi, type AutocompleteItem } from '@core/services/public-listing';
import { ObservableUseCase } from '@core/usecase';
import { from, map } from 'rxjs';

export const SuggestionObjectType = {
  Region: 'REGION',
  District: 'DISTRICT',
  Property: 'PROPERTY',
} as const;

const PERFORMANCE_REPORT_OBJECT_TYPES = [
  SuggestionObjectType.District,
  SuggestionObjectType.Region,
  SuggestionObjectType.Property,
].join();

export const SEARCH_PAGE_SIZE = 20;

export type LocationSuggestion = ReturnType<typeof toSuggestion>;

const toSuggestion = (item: Partial<AutocompleteItem>) => ({
  objectId: String(item.objectId ?? 0),
  objectType: item.objectType ?? SuggestionObjectType.Property,
  displayType: item.displayType ?? '',
  displayText: item.displayText ?? item.name ?? '',
  displayDescription: item.displayDescription ?? item.address ?? '',
  properties: {
    district: item.properties?.district ?? '',
    propertyTypeGroup: item.propertyTypeGroup ?? item.propertyType ?? '',
  },
  totalWeight: item.totalWeight ?? 0,
  id: String(item.objectId ?? ''),
  meta: item.properties ?? {},
});

/** Either form in which the service lists what it found. A reply without a list found nothing. */
export const transformAutocompleteResponse = (
  reply: Partial<AutocompleteItem>[] | { data?: Partial<AutocompleteItem>[] },
) => (Array.isArray(reply) ? reply : (reply.data ?? [])).map(toSuggestion);

export interface SearchRequest {
  query: string;
  page: number;
}

/** Regions, districts and properties to narrow the report to. */
export class SearchLocationsUseCase extends ObservableUseCase<
  [SearchRequest],
  LocationSuggestion[]
> {
  constructor(private readonly api: AutocompleteApi) {
    super();
  }

  execute({ query, page }: SearchRequest) {
    const objectType = PERFORMANCE_REPORT_OBJECT_TYPES;
    return from(this.api.search({ query, page, limit: SEARCH_PAGE_SIZE, objectType })).pipe(
      map((reply) => success(transformAutocompleteResponse(reply))),
    );
  }

  onException() {}
}
injects(SearchLocationsUseCase, [AutocompleteApi]);
