import { Config } from '@core/env';
import { SuggestionObjectType } from '@vd/base/constants/SuggestionObjectType';

/** A place in which owners are looked for. */
export interface CanvasserSuggestion {
  objectId: number | string;
  objectType: string;
  displayText: string;
  /** The kind of place, as a person says it. */
  displayType: string;
  meta?: { latitude?: number; longitude?: number };
}

const pageSize = 20;

/** Flats are sought by estate, all other homes by district. */
const excludedTypes = (propertyType: string) => [
  propertyType === 'HDB' ? SuggestionObjectType.District : SuggestionObjectType.HdbEstate,
  SuggestionObjectType.SubNeighborhood,
  SuggestionObjectType.Neighborhood,
];

/** The path that asks for a page of places. */
export function buildSearchParams(text: string, page: number, propertyType: string) {
  const query = new URLSearchParams({
    region: Config.COUNTRY,
    locale: Config.LOCALE,
    query: text,
    page: String(page),
    limit: String(pageSize),
  });
  const excluded = encodeURIComponent(excludedTypes(propertyType).join());
  return `/autocomplete?${query}&objectType!=${excluded}`;
}

export const transformApiResponse = (found: CanvasserSuggestion[]) => ({
  suggestions: found.map(
    ({ objectId, objectType, displayText, displayType, meta }): CanvasserSuggestion => {
      return { objectId, objectType, displayText, displayType, meta };
    },
  ),
  hasMore: found.length === pageSize,
});
