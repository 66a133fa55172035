/** The states in which an agent's package lets listings be created. */
export const ListingCreationStateGroup = {
  All: 'All',
  /** All but those of the Klang Valley. */
  Nkv: 'NKV',
} as const;
export type ListingCreationStateGroup =
  (typeof ListingCreationStateGroup)[keyof typeof ListingCreationStateGroup];

/** What a package may open in the wizard. */
export const ListingCreationFeatureKey = {
  /** A video may be the cover of a listing. */
  CoverVideo: 'coverVideo',
} as const;
export type ListingCreationFeatureKey =
  (typeof ListingCreationFeatureKey)[keyof typeof ListingCreationFeatureKey];
