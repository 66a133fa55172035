type ValueOf<Table> = Table[keyof Table];

/** What is counted. Each is also the name of the count on a day. */
export const OverviewCards = {
  Impressions: 'impressions',
  Views: 'views',
  Leads: 'leads',
} as const;
export type OverviewCard = ValueOf<typeof OverviewCards>;

/** The periods to look at; the first four by their number of days. */
export const DatePickerCodes = {
  Past180Days: '180',
  Past60Days: '60',
  Past30Days: '30',
  Past7Days: '7',
  /** Leads to the calendar. */
  Custom: 'custom',
  /** What was chosen there. */
  Selected: 'selected',
} as const;
export type DatePickerCode = ValueOf<typeof DatePickerCodes>;

/** How far around a listing similar ones were looked for, by cells of the H3 grid. */
export const ResolutionLevel = { H3Res8: 'h3_res_8', H3Res7: 'h3_res_7' } as const;

export const FeedbackRating = { Positive: 'positive', Negative: 'negative' } as const;
export type FeedbackRating = ValueOf<typeof FeedbackRating>;

/** What the service calls the ratings. */
export const FeedbackType = { Like: 'LIKE', Dislike: 'DISLIKE' } as const;
