export const BaseBorderRadii = {
  xsmall: 4,
  small: 6,
  'small-medium': 8,
  medium: 12,
  large: 16,
  /** More than half the height of anything it rounds. */
  full: 999,
};
