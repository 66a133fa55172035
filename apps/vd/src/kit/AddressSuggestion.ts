/** An address or project that the agent may mean. */
export interface AddressSuggestion {
  id: number | string;
  objectId: number | string;
  objectType: string;
  /** The kind of place, such as "Condo". */
  displayType: string;
  displayText: string;
  displayDescription: string;
  properties: { district: string; propertyTypeGroup: string };
  totalWeight: number;
}

interface Found extends Partial<Omit<AddressSuggestion, 'id' | 'properties'>> {
  name?: string;
  address?: string;
  propertyType?: string;
  properties?: Partial<AddressSuggestion['properties']>;
}

export const suggestionOf = (found: Found): AddressSuggestion => ({
  id: found.objectId ?? '',
  objectId: found.objectId ?? 0,
  objectType: found.objectType ?? 'PROPERTY',
  displayType: found.displayType ?? '',
  displayText: found.displayText ?? found.name ?? '',
  displayDescription: found.displayDescription ?? found.address ?? '',
  properties: {
    district: found.properties?.district ?? '',
    propertyTypeGroup: found.properties?.propertyTypeGroup ?? found.propertyType ?? '',
  },
  totalWeight: found.totalWeight ?? 0,
});

export type { Found as FoundAddress };
