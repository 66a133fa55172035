/** Sizes in points, durations in milliseconds. */
export const MAX_VISIBLE_DOTS = 7;
export const DOT_ITEM_WIDTH = 18;
export const DOT_SIZE_ANIMATION_DURATION = 200;
export const DOT_EXPAND_SCALE = 4;
export const PROGRESS_ANIMATION_DURATION = 3000;
export const DOT_SWITCH_ANIMATION_DURATION = 500;
export const ARROW_BUTTON_SIZE = 40;

/** Diameters. */
export const DotSize = { Small: 4, Regular: 8 } as const;
export type DotSize = (typeof DotSize)[keyof typeof DotSize];

export const DotType = { Active: 0, Inactive: 1, Small: 2 } as const;
export type DotType = (typeof DotType)[keyof typeof DotType];

export const ArrowButtonType = {
  Primary: 'primary',
  Secondary: 'secondary',
  Tertiary: 'tertiary',
} as const;
export type ArrowButtonType = (typeof ArrowButtonType)[keyof typeof ArrowButtonType];
