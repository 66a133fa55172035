import { SuggestionObjectType } from '@vd/base/constants/SuggestionObjectType';
import type { Suggestion } from '@vd/domain/search/SearchOptions';
import type { Option } from '@vd/kit/selection-list/options';
import type { SearchLocation } from '../criteria/SearchLocation';

const { Area, FreeText, None, SingleDistrict, SingleHdbEstate, SingleMrtStation, State } =
  SuggestionObjectType;

const joined = (texts: readonly string[]) => texts.join(', ');
const codesOf = (places: readonly Option[]) => joined(places.map(({ code }) => code));
const namesOf = (places: readonly Option[]) => joined(places.map(({ description }) => description));

export const fromDistricts = (districts: readonly Option[]): SearchLocation => ({
  objectType: SingleDistrict,
  objectId: codesOf(districts),
  displayText: joined(districts.map(({ code, description }) => `${code} ${description}`)),
});

/** The codes of these travel beside their names. */
const named =
  (objectType: string) =>
  (places: readonly Option[]): SearchLocation => ({
    objectType,
    objectId: namesOf(places),
    displayText: namesOf(places),
    extraValues: places.length > 0 ? codesOf(places) : undefined,
  });
export const fromHDBEstates = named(SingleHdbEstate);
export const fromAreas = named(Area);

export const fromMRT = (ids: readonly string[], displayText = joined(ids)): SearchLocation => ({
  objectType: SingleMrtStation,
  objectId: joined(ids),
  displayText,
});

export const fromFreeText = (text: string): SearchLocation => ({
  objectType: FreeText,
  objectId: text,
  displayText: text,
});

/** From the smallest place to the largest. */
export function fromState(
  state: Option,
  district?: Option,
  areas: readonly Option[] = [],
): SearchLocation {
  const places = [...areas, ...(district ? [district] : []), state];
  return { objectType: State, objectId: codesOf(places), displayText: namesOf(places) };
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : String(value ?? ''));
/** Nothing for an empty text, which is no 0. */
const numberOf = (value: unknown) => {
  const number = Number(textOf(value).trim() || Number.NaN);
  return Number.isFinite(number) ? number : undefined;
};

/** A suggestion has its place beside its other attributes, or by itself. */
function getLocationFromSuggestion(suggestion: Suggestion) {
  const properties = Object([suggestion.properties].flat()[0]);
  const latitude = numberOf(properties.latitude);
  const longitude = numberOf(properties.longitude);
  if (latitude !== undefined && longitude !== undefined) return { latitude, longitude };
  return {
    latitude: numberOf(suggestion.centerLatitude),
    longitude: numberOf(suggestion.centerLongitude),
  };
}

export function fromSuggestion(suggestion: Suggestion): SearchLocation {
  const { latitude, longitude } = getLocationFromSuggestion(suggestion);
  return {
    objectType: textOf(suggestion.objectType) || None,
    objectId: textOf(suggestion.objectId),
    displayText: textOf(suggestion.displayText),
    extraValues: suggestion.extraValues ? textOf(suggestion.extraValues) : undefined,
    centerLatitude: latitude,
    centerLongitude: longitude,
  };
}
