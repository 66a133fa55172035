import type { ViewStyle } from 'react-native';

export const MAX_WIDTH = 328;
export const MAX_HEIGHT = 192;
export const ASPECT_RATIO = MAX_WIDTH / MAX_HEIGHT;

/** As large as there is room for. */
export const pictureBox = {
  width: '100%',
  maxWidth: MAX_WIDTH,
  maxHeight: MAX_HEIGHT,
  aspectRatio: ASPECT_RATIO,
  alignSelf: 'center',
} as const satisfies ViewStyle;
