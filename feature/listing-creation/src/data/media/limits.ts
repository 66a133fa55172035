const MiB = 1024 * 1024;

export const SUPPORTED_IMAGE_EXTENSIONS = ['.png', '.jpg', '.jpeg'];
export const SUPPORTED_VIDEO_EXTENSIONS = [
  '.mp4',
  '.avi',
  '.webm',
  '.mov',
  '.divx',
  '.3gp',
  '.flv',
  '.htm',
];
/** In bytes. */
export const IMAGE_MAX_FILE_SIZE = 10 * MiB;
export const VIDEO_MAX_FILE_SIZE = 50 * MiB;
export const MAX_CAPTION_LENGTH = 40;

// What a listing needs before AI can make a good video of it
export const MIN_IMAGES_FOR_AI_VIDEO_GENERATION = 5;
export const MIN_DESCRIPTION_CHARACTERS_FOR_AI_VIDEO = 600;
export const ELIGIBLE_PROPERTY_SUB_TYPES_FOR_AI_VIDEO = ['HDB', 'CONDO', 'APT'];

/** How much of a video the players load ahead, in milliseconds. */
export const VIDEO_BUFFER_CONFIG = {
  minBufferMs: 15_000,
  maxBufferMs: 50_000,
  bufferForPlaybackMs: 2500,
  bufferForPlaybackAfterRebufferMs: 5000,
};
