/** The parts of the gallery. */
export const MediaSection = {
  Photo: 'Photo',
  Video: 'Video',
  VirtualTour: 'Virtual-Tour',
  FloorPlan: 'Floorplan',
} as const;
export type MediaSection = (typeof MediaSection)[keyof typeof MediaSection];

export const MediaStatus = { Active: 'ACT', Suspended: 'SUSP' } as const;
export type MediaStatus = (typeof MediaStatus)[keyof typeof MediaStatus];

/** The apps that upload media, as the media service tells them apart. */
export const MediaUploadSource = {
  DeskoraAndroid: 'Deskora-android',
  DeskoraIos: 'Deskora-ios',
  OrlAndroid: 'OrlPro-android',
  OrlIos: 'OrlPro-ios',
  OrlLegacy: 'OrlProLcv2',
} as const;

export const MediaUploadCardStatus = {
  Idle: 'IDLE',
  Loading: 'LOADING',
  Success: 'SUCCESS',
  Error: 'ERROR',
} as const;
export type MediaUploadCardStatus =
  (typeof MediaUploadCardStatus)[keyof typeof MediaUploadCardStatus];

/** Where the agent asked for a video made by AI. */
export const AiVideoCtaLocationEnum = {
  Videos: 'Videos',
  Nudge: 'Nudge',
  AddVideos: 'Add Videos',
} as const;
export type AiVideoCtaLocationEnum =
  (typeof AiVideoCtaLocationEnum)[keyof typeof AiVideoCtaLocationEnum];

export const VideoPlatformEnum = {
  Youtube: 'youtube',
  Tiktok: 'tiktok',
  Vimeo: 'vimeo',
} as const;
export type VideoPlatformEnum = (typeof VideoPlatformEnum)[keyof typeof VideoPlatformEnum];
export const supportedVideoPlatforms = Object.values(VideoPlatformEnum);
