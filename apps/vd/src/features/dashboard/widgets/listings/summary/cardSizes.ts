export const CARD_WIDTH = 328;
export const CARD_HEIGHT = 112;
export const THUMBNAIL_SIZE = 48;
