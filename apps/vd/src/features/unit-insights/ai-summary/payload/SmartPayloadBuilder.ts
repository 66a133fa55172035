/*
 * Turns what the store holds into the nested payload that one summary request is written from. The
 * context type given by the caller picks the route: a project gets blocks of project facts that
 * vary with the request type, while anything else gets pricing data and market context. Both
 * routes add the focus for the type to the context and end in cleanPayload, so members that are
 * null, undefined or empty are gone before the caller sees them.
 */
import type { ValueOf } from '@vd/base/constants/ValueOf';
import { InsightType } from '../../store/InsightType';
import type { UnitInsightsData } from '../../store/UnitInsightsData';
import { AiSummaryRequestType } from '../aiSummaryCodes';
import { MarketContextExtractor } from './MarketContextExtractor';
import { PricingDataExtractor } from './PricingDataExtractor';
import {
  extractProjectData,
  extractProjectHistoricalData,
  pastTransactionsOfProjects,
  projectFilterContextOf,
  type SummaryContext,
  similarTransactionsOf,
} from './projectFacts';

/** What a summary is to dwell on. */
const AnalysisFocus = {
  ComprehensiveOverview: 'comprehensive_overview',
  ValuationAccuracy: 'valuation_accuracy',
  TransactionHistory: 'transaction_history',
  RecentMarketActivity: 'recent_market_activity',
  ProjectHighlights: 'project_highlights',
} as const;

/**
 * The Record spans the whole of AiSummaryRequestType, so a new request type does not compile until
 * it is given a focus here.
 */
const focusOf: Record<AiSummaryRequestType, ValueOf<typeof AnalysisFocus>> = {
  [AiSummaryRequestType.UnitOverview]: AnalysisFocus.ComprehensiveOverview,
  [AiSummaryRequestType.UnitValuationEstimate]: AnalysisFocus.ValuationAccuracy,
  [AiSummaryRequestType.UnitPastTransactions]: AnalysisFocus.TransactionHistory,
  [AiSummaryRequestType.UnitRecentlyTransacted]: AnalysisFocus.RecentMarketActivity,
  [AiSummaryRequestType.ProjectTalkingPoints]: AnalysisFocus.ProjectHighlights,
  [AiSummaryRequestType.ProjectValuationJustification]: AnalysisFocus.ValuationAccuracy,
  [AiSummaryRequestType.ProjectRecentlyTransacted]: AnalysisFocus.RecentMarketActivity,
  [AiSummaryRequestType.ProjectPastTransactions]: AnalysisFocus.TransactionHistory,
};

const MarketActivityLevel = {
  High: 'high',
  Moderate: 'moderate',
  Low: 'low',
  Limited: 'limited',
} as const;

/**
 * The limits are tested from the top down and are inclusive: 20 is high, 19 moderate, 9 low and 4
 * limited. A missing count is taken as 0 and so gives limited.
 */
function categorizeMarketActivity(count = 0) {
  if (count >= 20) return MarketActivityLevel.High;
  if (count >= 10) return MarketActivityLevel.Moderate;
  return count >= 5 ? MarketActivityLevel.Low : MarketActivityLevel.Limited;
}

/** The blocks from which a summary is written. Those that hold nothing are missing. */
export interface AiSummaryPayload {
  insight_type: string;
  /**
   * Open to further names because buildPayload adds analysis_focus and, for the valuation of a
   * unit, market_activity_level.
   */
  context: SummaryContext & Record<string, unknown>;
  projectData?: object;
  projectHistoricalData?: object;
  filterContext?: object;
  similarTransactions?: object;
  pastTransactions?: object;
  pricingData?: object;
  marketContext?: object;
}

function projectBlocksOf(
  type: AiSummaryRequestType,
  store: UnitInsightsData,
  given: SummaryContext,
) {
  const projectData = extractProjectData(store, given);
  const filterContext = projectFilterContextOf(store);
  switch (type) {
    case AiSummaryRequestType.ProjectRecentlyTransacted:
      return { projectData, filterContext, similarTransactions: similarTransactionsOf(store) };
    case AiSummaryRequestType.ProjectPastTransactions:
      return { projectData, filterContext, pastTransactions: pastTransactionsOfProjects(store) };
    // A type without a transaction list of its own, such as the talking points, gets the monthly
    // history and no filterContext.
    default:
      return { projectData, projectHistoricalData: extractProjectHistoricalData(store) };
  }
}

/** Gathers what the store knows for one kind of summary. */
export const SmartPayloadBuilder = {
  buildPayload(type: AiSummaryRequestType, store: UnitInsightsData, given: SummaryContext) {
    const context = { ...given, analysis_focus: focusOf[type] };
    if (given.contextType === InsightType.Project) {
      const blocks = projectBlocksOf(type, store, given);
      // The cast is needed because cleanPayload returns unknown. A block that came out empty is no
      // longer there, so callers have to test for it.
      return cleanPayload({ insight_type: type, context, ...blocks }) as AiSummaryPayload;
    }
    const pricingData = PricingDataExtractor.extractPricingData(store);
    // Undefined where there is no valuationInfo, which then counts as 0 comparables.
    const comparables = pricingData.valuationInfo?.total_comparables_transactions;
    return cleanPayload({
      insight_type: type,
      context: {
        ...context,
        ...(type === AiSummaryRequestType.UnitValuationEstimate && {
          market_activity_level: categorizeMarketActivity(comparables),
        }),
      },
      pricingData,
      marketContext: MarketContextExtractor.extractMarketContext(store),
    }) as AiSummaryPayload;
  },
  categorizeMarketActivity,
};

/**
 * Zero, false, NaN and the empty string are not absent, so they stay in the payload.
 */
const isAbsent = (value: unknown) => value === undefined || value === null;

/**
 * An empty array has no keys either, so it counts as hollow just like {}.
 */
const isHollow = (value: unknown) =>
  typeof value === 'object' && value !== null && Object.keys(value).length === 0;

/** Leaves out what holds nothing. What an entry of a list holds may be nothing. */
function cleanPayload(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  // Entries are cleaned but not tested for hollowness, so [null, { a: null }] becomes [{}].
  if (Array.isArray(value)) return value.filter((item) => !isAbsent(item)).map(cleanPayload);
  // Members are cleaned before they are tested for hollowness, so emptiness travels upwards: { a:
  // { b: null } } loses b, then a, and comes out as {}.
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, member]) => !isAbsent(member))
      .map(([name, member]) => [name, cleanPayload(member)])
      .filter(([, member]) => !isHollow(member)),
  );
}
