export const MediaTypes = {
  Image: 'IMAGE',
  Document: 'DOCU',
  Movie: 'MOVIE',
  Vtour: 'VTOUR',
  Video: 'Video',
  Pdf: 'PDF',
} as const;

/** What a medium is for. */
export const MediaClasses = {
  /** The photo of a post, also the preview of a linked page. */
  Appho: 'APPHO',
  /** The document of a post. */
  Appdf: 'APPDF',
  Elogo: 'ELOGO',
  /** The cover photo of the profile. */
  Abgph: 'ABGPH',
  /** The cover video of the profile. */
  Abvid: 'ABVID',
} as const;

export const StatusCodes = { Act: 'ACT' } as const;
export const Countries = { Sg: 'sg' } as const;
export const ListingStatusCodes = { Active: 'ACT' } as const;
