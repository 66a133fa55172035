import { placeText, toTitleCase } from '../formatting';
import type { SuggestionNode } from '../services/answers';
import {
  determineLandedType,
  type LandedType,
  LandedTypeEnum,
  type Sector,
} from '../vocabulary/propertyTypes';

/** Shown as they are. */
export const SearchResultTag = {
  Township: 'Township',
  Project: 'Project',
  City: 'City',
  Address: 'Address',
} as const;

export interface SearchResult {
  id: string;
  title: string;
  description: string;
  tag: keyof typeof SearchResultTag;
  /** As the service spells them. */
  state?: string;
  city?: string;
  projectName?: string;
  landedType?: LandedType;
}

const ADDRESS_NODE_TYPE = 'ADDRESS';

export function mapNodeToSearchResult(
  { type, location, property }: SuggestionNode,
  index: number,
  sector: Sector,
): SearchResult {
  const { address, projectName, city, state } = location ?? {};
  const landedType = determineLandedType(property?.propertyType ?? [], sector);
  const isAddress = type === ADDRESS_NODE_TYPE;
  const kind = landedType === LandedTypeEnum.Landed ? 'Township' : 'Project';
  return {
    id: `PROJECT-${index}`,
    title: toTitleCase((isAddress ? address : projectName) ?? ''),
    description: placeText(city ?? '', state ?? ''),
    tag: isAddress ? 'Address' : kind,
    state: state ?? undefined,
    city: city ?? undefined,
    projectName: projectName ?? undefined,
    landedType,
  };
}

export function mapCityNodeToSearchResult({ location }: SuggestionNode, index: number) {
  const { city, state } = location ?? {};
  return cityResultOf(`CITY-${index}`, state ?? '', city ?? '');
}

export const cityResultOf = (id: string, state: string, city?: string): SearchResult => ({
  id,
  title: toTitleCase(city ?? state),
  description: city === undefined ? '' : toTitleCase(state),
  tag: 'City',
  state,
  city,
});
