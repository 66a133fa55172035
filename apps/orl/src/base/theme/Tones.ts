import { BaseColors } from '@tessel/theme';

const { text, fill, border } = BaseColors;

/** What both brands share, and what screens are drawn with; `Colors` is the palette of this one. */
export const Tones = {
  /** Of all that has no colour of its own: texts, icons, frames. */
  ink: text.active.primary,
  ink2: text.active.secondary,
  /** Of what lies above the page, or is chosen. */
  surface: fill.active.tertiary,
  /** Beneath the white cards. */
  page: fill.neutral.primary,
  /** Around cards, and between what stands in them. */
  line: border.active.secondary,
  /** Around what can be pressed or filled in. */
  frame: border.active.primary,
};
