import type { ValueOf } from './ValueOf';

export const MediaClass = {
  UploadedPhoto: 'UPHO',
  UploadedMovie: 'UMOV',
  UploadedFloorPlan: 'UFLOO',
  UploadedTour: 'UTOUR',
  /** Photos of the agent's media library. */
  Pphotos: 'PPHO',
  /** Photos that were added from that library. */
  Aphotos: 'APHO',
} as const;
export type MediaClass = ValueOf<typeof MediaClass>;

export const MediaType = { Image: 'IMAGE', Movie: 'MOVIE', Vtour: 'VTOUR' } as const;
export type MediaType = ValueOf<typeof MediaType>;

export const MediaStatusCodes = { Act: 'ACT', Conf: 'CONF', Conv: 'CONV', Susp: 'SUSP' } as const;
