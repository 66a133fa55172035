export const MAX_BOX_WIDTH = 288;
export const MAX_TEXT_BOX_WIDTH = 224;

/** From the base of the pointer to its tip. */
export const POINTER_HEIGHT = 7;
/** Of its base. */
export const POINTER_WIDTH = 12;
