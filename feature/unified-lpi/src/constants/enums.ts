export {
  type DatePickerCode,
  DatePickerCodes,
  FeedbackRating,
  FeedbackType,
  type OverviewCard as OverviewCardType,
  OverviewCards,
  ResolutionLevel,
} from '@core/services/agent-insights/performanceCodes';

type ValueOf<Table> = Table[keyof Table];

/** What the insights report of the agent. */
export const LpiAction = {
  LpiLanding: 'lpi_landing',
  PerformanceOverviewImpression: 'performance_overview_impression',
  ViewTrendBreakdownClick: 'view_trend_breakdown_click',
  DatePickerClick: 'date_picker_click',
  DatePickerSelection: 'date_picker_selection',
  MetricClick: 'metric_click',
  GraphHoverFirstInteraction: 'graph_hover_first_interaction',
  GraphClickFirstInteraction: 'graph_click_first_interaction',
  LearnMoreClick: 'learn_more_click',
  LpiPerformanceButtonImpression: 'lpi_performance_button_impression',
  LpiPerformanceButtonClick: 'lpi_performance_button_click',
} as const;
export type LpiAction = ValueOf<typeof LpiAction>;

/** The portals of Malaysia. */
export const LpiMarket = { Vdmy: 'vdmy', Orl: 'orl' } as const;

/** A chosen period, as it is reported. */
export const LpiDatePickerSelection = {
  Past7Days: 'past_7_days',
  Past30Days: 'past_30_days',
  Past60Days: 'past_60_days',
  Past180Days: 'past_180_days',
  Custom: 'custom',
} as const;
export type LpiDatePickerSelection = ValueOf<typeof LpiDatePickerSelection>;

/** A metric, as it is reported. */
export const LpiMetric = { Impressions: 'impressions', Views: 'views', Leads: 'leads' } as const;
export type LpiMetric = ValueOf<typeof LpiMetric>;

export const SupportedLocales = { En: 'en', Th: 'th' } as const;
export type SupportedLocale = ValueOf<typeof SupportedLocales>;

export const FeedbackProduct = { Lpi: 'LPI' } as const;

export const SelectedTabIds = {
  Market: 'market',
  Recommendations: 'recommendations',
  Statistics: 'statistics',
} as const;
export type SelectedTabId = ValueOf<typeof SelectedTabIds>;

/** What the graph marks. */
export const GraphLegends = {
  Zippon: 'zippon',
  ZipponPro: 'zipponPro',
  Repost: 'repost',
  Promoted: 'promoted',
  Boost: 'boost',
  SuperBoost: 'superboost',
  PriceChanged: 'priceChanged',
  ZipponBoostRepost: 'zipponBoostRepost',
} as const;

export const CountryCode = { Thailand: 'th' } as const;

/** How a listing does among its competitors. */
export const ListingInsightsCardVariant = {
  NeedsAttention: 'needs_attention',
  OnPar: 'on_par',
  DoingGreat: 'doing_great',
  NotEnoughDaysLive: 'not_enough_days_live',
  FewCompetitors: 'few_competitors',
} as const;
export type ListingInsightsCardVariant = ValueOf<typeof ListingInsightsCardVariant>;

export const ListingInsightsGaugeLevel = {
  Poor: 'poor',
  Average: 'average',
  Good: 'good',
} as const;
export type ListingInsightsGaugeLevel = ValueOf<typeof ListingInsightsGaugeLevel>;

/** Whose block a pin on the map stands for. */
export const MarkerCategory = { OwnBlock: 'ownBlock', Nearby: 'nearby' } as const;
export type MarkerCategory = ValueOf<typeof MarkerCategory>;
