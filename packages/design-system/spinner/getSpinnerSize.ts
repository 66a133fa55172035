/**
 * Maps a spinner's named size to its box and stroke width; anything unknown gets default.
 */
const sizes = {
  xsmall: { box: 16, stroke: 1.5 },
  small: { box: 24, stroke: 2.5 },
  default: { box: 32, stroke: 3 },
};

export type SpinnerSize = keyof typeof sizes;

export const getSpinnerSize = (size: SpinnerSize = 'default') => sizes[size] ?? sizes.default;
