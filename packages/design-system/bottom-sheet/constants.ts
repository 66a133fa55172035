import { Dimensions } from 'react-native';

const screenHeight = Dimensions.get('screen').height;

/** Of a full-screen sheet, and what percentages are taken of. */
export const finalHeight = Dimensions.get('window').height;

export const MIN_SNAP_HEIGHT = 200;
export const MAX_SNAP_HEIGHT = screenHeight - 48;

/** Where the top edge of a closed sheet is. */
export const HIDE_BOTTOM_SHEET = screenHeight;

/** How far a sheet is pulled down to close. */
export const OFFSET_PADDING = 28;

export const MIN_HEADER_HEIGHT = 48;
