/** What a cover may hold. */
export const bgMediaConfig = {
  photo: { maxFileSizeBytes: 10 * 1024 * 1024, acceptedMimePrefixes: ['image/'] },
  video: { maxFileSizeBytes: 50 * 1024 * 1024, acceptedMimePrefixes: ['video/'] },
  slideshow: { minItems: 2, maxItems: 5 },
  /** What is checked against the guidelines. */
  moderation: {
    backgroundPhotoEnabled: true,
    backgroundVideoEnabled: true,
    slideshowEnabled: true,
  },
} as const;

export const MIN_SLIDESHOW_PHOTOS = bgMediaConfig.slideshow.minItems;
export const MAX_SLIDESHOW_PHOTOS = bgMediaConfig.slideshow.maxItems;
export const MAX_FILE_SIZE_BYTES = bgMediaConfig.photo.maxFileSizeBytes;
export const IMAGE_QUALITY = 0.8;
export const SUPPORTED_IMAGE_TYPES = ['jpg', 'jpeg', 'png'];

export const isMimeAllowed = (mimeType: string | undefined, prefixes: readonly string[]) =>
  prefixes.some((prefix) => mimeType?.startsWith(prefix));

/** A size that nobody knows passes. */
export const isWithinMaxFileSize = (size: number | undefined, max: number) => (size ?? 0) <= max;

const moderationSwitches = {
  photo: 'backgroundPhotoEnabled',
  video: 'backgroundVideoEnabled',
  slideshow: 'slideshowEnabled',
} as const;

export const isModerationEnabled = (kind: keyof typeof moderationSwitches) =>
  bgMediaConfig.moderation[moderationSwitches[kind]];

export const isSlideshowItemCountValid = (count: number) =>
  count >= MIN_SLIDESHOW_PHOTOS && count <= MAX_SLIDESHOW_PHOTOS;
