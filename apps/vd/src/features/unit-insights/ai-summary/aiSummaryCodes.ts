import type { ValueOf } from '@vd/base/constants/ValueOf';
import { Module } from '../store/presentation';

/** What can be summed up. The feature flag of each bears the same name. */
export const AiSummaryRequestType = {
  UnitOverview: 'UNIT_OVERVIEW',
  UnitValuationEstimate: 'UNIT_VALUATION_ESTIMATE',
  UnitPastTransactions: 'UNIT_PAST_TRANSACTIONS',
  UnitRecentlyTransacted: 'UNIT_RECENTLY_TRANSACTED',
  ProjectTalkingPoints: 'PROJECT_TALKING_POINTS',
  ProjectValuationJustification: 'PROJECT_VALUATION_JUSTIFICATION',
  ProjectRecentlyTransacted: 'PROJECT_RECENTLY_TRANSACTED',
  ProjectPastTransactions: 'PROJECT_PAST_TRANSACTIONS',
} as const;
export type AiSummaryRequestType = ValueOf<typeof AiSummaryRequestType>;

export const AiSummaryStreamEventType = {
  StreamStart: 'stream_start',
  InsightStart: 'insight_start',
  InsightChunk: 'insight_chunk',
  InsightComplete: 'insight_complete',
  StreamComplete: 'stream_complete',
  Error: 'error',
} as const;
export type AiSummaryStreamEventType = ValueOf<typeof AiSummaryStreamEventType>;

/** The summary that stands on the card of a module. */
export const ModuleToAiSummaryRequestTypeMap: Partial<Record<Module, AiSummaryRequestType>> = {
  [Module.UnitHighlights]: AiSummaryRequestType.UnitOverview,
  [Module.UnitValuationEstimate]: AiSummaryRequestType.UnitValuationEstimate,
  [Module.UnitPastTransactions]: AiSummaryRequestType.UnitPastTransactions,
  [Module.UnitSimilarTransactions]: AiSummaryRequestType.UnitRecentlyTransacted,
  [Module.ProjectHighlights]: AiSummaryRequestType.ProjectTalkingPoints,
  [Module.ProjectValuationEstimate]: AiSummaryRequestType.ProjectValuationJustification,
  [Module.ProjectPastTransactions]: AiSummaryRequestType.ProjectPastTransactions,
  [Module.ProjectSimilarTransactions]: AiSummaryRequestType.ProjectRecentlyTransacted,
};
