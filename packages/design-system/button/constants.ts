export const ICON_SIZE = 24;
export const BORDER_WIDTH = 1;
export const SMALL_MIN_HEIGHT = 40;
export const DEFAULT_MIN_HEIGHT = 48;
