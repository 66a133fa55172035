import { ofMarket } from './markets';

export const MESSAGE_US_CHAR_LIMIT = 200;
export const ADD_CAPTION_CHAR_LIMIT = 90;

// The most items of each kind that a listing may hold.
export const PHOTO_UPLOAD_LIMIT = ofMarket({ sg: 20, my: 40, th: 50 });
export const VIDEO_UPLOAD_LIMIT = ofMarket({ sg: 10, my: 10, th: 20 });
export const FLOORPLANS_UPLOAD_LIMIT = 5;
export const VIRTUALTOUR_UPLOAD_LIMIT = 20;

/** Days before its end at which a paid product asks for attention, or shows that it ends soon. */
export const LMP_CONFIG = { adProductDaysToNeedAttention: 3, daysToShowExpiresSoonTag: 5 } as const;

/** In milliseconds. */
export const SnackbarDuration = { DurationShort: 2000, DurationLong: 3500 } as const;

/** The least time between two fetches of the remote configuration, in milliseconds. */
export const FetchInterval = { Production: 43_200_000, Debug: 300_000 } as const;
