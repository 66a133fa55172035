import type { ValueOf } from '@vd/base/constants/ValueOf';

/** What would help a listing most. */
export const PerformanceSuggestion = {
  Boost: 'boost',
  RankedLumeno: 'ranked-lumeno',
  EditCover: 'edit-cover',
  /** Its quality score is to go up. */
  IncScr: 'inc-scr',
  Repost: 'repost',
  Blank: 'BLANK',
} as const;
export type PerformanceSuggestion = ValueOf<typeof PerformanceSuggestion>;

/** What is counted of a listing. */
export const PerformancePref = {
  Impressions: 'impressions',
  Views: 'views',
  Whatsapp: 'whatsapp',
  PhoneReveals: 'phone reveals',
  Message: 'messages',
} as const;

/** How a listing does beside comparable ones, and what is advised; the first advice counts. */
export interface ListingPerformanceReport {
  suggestions?: { action: string }[];
  fact?: { views?: { status?: string } };
}
