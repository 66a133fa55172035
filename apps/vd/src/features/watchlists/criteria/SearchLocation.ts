/** Where a watchlist looks: a suggestion, a text, or places chosen from a list. */
export interface SearchLocation {
  /** One of `SuggestionObjectType`. */
  objectType: string;
  /** The code of the place, or several with ", " between them. */
  objectId: string;
  displayText: string;
  /** The codes of HDB estates and areas, whose `objectId` holds their names. */
  extraValues?: string;
  centerLatitude?: number;
  centerLongitude?: number;
}
