import type { ValueOf } from '@vd/base/constants/ValueOf';

/** What moves a listing up among comparable ones, by the names that agents are shown. */
export const ACTIONS = {
  REPOST: 'Repost',
  ZIPPON: 'Zippon',
  APEXA_AGENT: 'Apexa Agent',
  MRT_AX: 'MRT Apexa Agent',
  NOT_ENOUGH_CREDITS: 'Not Enough Credits',
} as const;
export type RankAction = ValueOf<typeof ACTIONS>;

/** Listings that rank lower are hard to find. */
export const RANK_MAX = 50;

/** The size of a rank by its number of digits. */
export const fontMap: Partial<Record<number, number>> = { 1: 32, 2: 25, 3: 21, 4: 16, 5: 13 };

/** How much of its body an action's view gives to what scrolls. The rest is for the button. */
export const SCROLLED_SHARE = 0.65;
